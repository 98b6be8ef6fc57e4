namespace Zorpa;

/// <summary>Bread for every stage won in a row.</summary>
[Bundleable("Home_P_GavriOven")]
[Later("shelves and rewards")]
public class HomeGavriOven : BaseUI;
