namespace Trovano;

/// <summary>How a turn was paid. RetrieveVideo is a film right after a turn that replaces its prize with another turn.</summary>
public enum LuckyDrawAdType { None, ObtainVideo, RetrieveVideo, FreeObtain, TicketObtain }
