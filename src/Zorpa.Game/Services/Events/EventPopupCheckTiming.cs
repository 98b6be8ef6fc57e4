namespace Zorpa;

/// <summary>The moments at which popups of running events are looked up.</summary>
public enum EventPopupCheckTiming { None, Home, GameReady, CharacterMenu, CoinShop, ChurrosShop, RubyShop, ContinueClose }
