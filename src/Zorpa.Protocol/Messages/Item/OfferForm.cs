namespace PB.Item;

/// <summary>How an offer during a stage shows its price.</summary>
public enum OfferForm { Normal, Sale, Free }
