namespace Trovano;

/// <summary>What clears the progress of a mission: nothing, the end of a run, or besides a crash and every wrong turn.</summary>
public enum MissionResetCondition { never, perRun, streak }
