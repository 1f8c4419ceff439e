namespace Trovano;

/// <summary>The publisher's settings for gift codes: whether they can be entered, and in which regions.</summary>
public sealed class RedeemoCodeOnlineData : OnlineDataBase;
