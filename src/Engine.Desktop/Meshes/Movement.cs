namespace Engine.Desktop;

/// <summary>What moves the corners of a mesh. Each has a shader of its own, since looking joints up is most of a corner's work.</summary>
enum Movement
{
    Still,

    /// <summary>Grass and leaves in the wind.</summary>
    Swaying,

    /// <summary>Each corner follows only the joint that has the greater share in it, which is enough in the distance.</summary>
    Stiff,

    Jointed,
}
