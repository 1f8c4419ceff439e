namespace Engine.Desktop;

/// <summary>What moves the corners of a mesh. Each kind has its own shader, because joints take most of the time in computing a corner.</summary>
enum Movement
{
    Still,

    /// <summary>Moves in the wind, like grass and leaves.</summary>
    Swaying,

    /// <summary>Each corner follows only the joint that moves it most. That is good enough in the distance.</summary>
    Stiff,

    Jointed,
}
