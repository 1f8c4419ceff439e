namespace Engine;

/// <summary>
/// An object of the scene with its place in space. Until it is added to something that is in the scene it sleeps:
/// it can be built in peace, or be kept as a template and copied.
/// </summary>
public sealed partial class GameObject(string name = "Object") : Node
{
    bool on = true;
    bool shown;
    internal bool InScene;

    public string Name = name;
    public Layers Layer = Layers.Default;

    /// <summary>A mark for those who go through many objects and treat some of them differently.</summary>
    public string Tag = "";

    /// <summary>Stays when another scene is loaded.</summary>
    public bool SurvivesLoads;

    /// <summary>The object's own switch; whether it is seen also depends on its parents.</summary>
    public bool On
    {
        get => on;
        set
        {
            if (on == value || Gone) return;
            on = value;
            if (!InScene) return;
            if (!value) Disappear();
            else if (parent is null || parent.shown) Appear();
        }
    }

    /// <summary>In the scene, and switched on together with all its parents.</summary>
    public bool Shown => shown;

    /// <summary>
    /// Everything new below is created before anything of it is enabled, so that parts find each other. What is shown
    /// already may still wait to be enabled: a part that hangs itself elsewhere while it is created.
    /// </summary>
    internal void Appear()
    {
        if (!shown) CreateShown();
        EnableShown();
    }

    /// <summary>For a hidden object: all that showing it would create is created now.</summary>
    internal void CreateUnseen()
    {
        CreateShown();
        Disappear();
    }

    void CreateShown()
    {
        shown = true;
        for (int i = 0; i < components.Length; i++) components[i].CreateOnce();
        foreach (var child in Children)
            if (child.on && !child.shown && shown) child.CreateShown();
    }

    void EnableShown()
    {
        if (!shown) return;
        for (int i = 0; i < components.Length; i++) components[i].Refresh();
        foreach (var child in Children)
            if (child.shown) child.EnableShown();
    }

    void Disappear()
    {
        if (!shown) return;
        shown = false;
        for (int i = 0; i < components.Length; i++) components[i].Refresh();
        foreach (var child in Children) child.Disappear();
    }

    void EnterScene()
    {
        InScene = true;
        foreach (var child in Children) child.EnterScene();
    }

    void LeaveScene()
    {
        InScene = false;
        foreach (var child in Children) child.LeaveScene();
    }

    /// <summary>Goes at the end of the frame; until then it is still a child and keeps its place in a layout.</summary>
    public void Destroy()
    {
        if (Gone) return;
        if (InScene) Graveyard.Add(this);
        else DestroyNow();
    }

    public void DestroyNow()
    {
        if (Gone) return;
        Disappear();
        Bury();
        Unlink();
    }

    void Bury()
    {
        foreach (var child in Children) child.Bury();
        for (int i = 0; i < components.Length; i++) components[i].Bury();
        Gone = true;
    }

    public override string ToString() => parent is null || parent.IsRoot ? Name : parent + "/" + Name;
}
