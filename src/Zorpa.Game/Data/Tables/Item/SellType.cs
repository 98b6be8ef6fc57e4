/*
 * Says what a price is paid in; decorations and shop products read it ignoring case.
 */
namespace Zorpa;

public enum SellType { coin, ruby, cash, star }
