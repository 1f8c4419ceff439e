namespace Trovano;

public enum Gait : byte { Gallop, Lumber, Biped, Hop, Fly, Swim, Paddle, Scuttle, Slither }
