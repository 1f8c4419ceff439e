namespace Trovano;

/// <summary>When a mission begins anew: never, with each ride, or also after a crash and with every wrong step.</summary>
public enum MissionResetCondition { never, perRun, streak }
