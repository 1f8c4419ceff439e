namespace Trovano;

/// <summary>Whether gift codes can be entered, and where.</summary>
public sealed class RedeemoCodeOnlineData : OnlineDataBase;
