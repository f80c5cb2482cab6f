import { DateTime } from 'luxon';

/** The server's time. Tests move it; the kitchen can run faster or stand still. */
export class Clock {
  private offset = 0;
  private speed = 1;
  private kitchenSeconds = 0;
  private kitchenReadAt = Date.now();

  now(): number {
    return Date.now() + this.offset;
  }

  startAt(iso: string | null): void {
    this.kitchenTime();
    this.offset = iso === null ? 0 : DateTime.fromISO(iso).toMillis() - Date.now();
    // Moving forward also moves the orders on; moving back never undoes a step.
    this.kitchenReadAt = Math.min(this.kitchenReadAt, this.now());
  }

  setSpeed(speed: number): void {
    this.kitchenTime();
    this.speed = speed;
  }

  /** Seconds that the kitchens have worked so far. */
  kitchenTime(): number {
    const now = this.now();
    this.kitchenSeconds += (Math.max(0, now - this.kitchenReadAt) / 1000) * this.speed;
    this.kitchenReadAt = now;
    return this.kitchenSeconds;
  }

  /** Milliseconds until the kitchens have worked that many seconds more. */
  untilKitchenSeconds(seconds: number): number {
    return this.speed > 0 ? (seconds * 1000) / this.speed : 0;
  }
}

export const isoIn = (zone: string, time: number): string =>
  DateTime.fromMillis(time, { zone }).startOf('second').toISO({ suppressMilliseconds: true }) ?? '';
