namespace Trovano;

/// <summary>How a turn was paid. One more film right after a turn takes the place of what that has brought.</summary>
public enum LuckyDrawAdType { None, ObtainVideo, RetrieveVideo, FreeObtain, TicketObtain }
