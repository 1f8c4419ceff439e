namespace Engine.Desktop;

/// <summary>What moves the vertices of a mesh. Each kind has its own shader, because joints take most of the time in computing a vertex.</summary>
enum Movement
{
    Still,

    /// <summary>Moves in the wind, like grass and leaves.</summary>
    Swaying,

    /// <summary>Each vertex follows only the joint that moves it most. That is good enough in the distance.</summary>
    Stiff,

    Jointed,
}
