namespace Engine;

/// <summary>
/// An object with its place in space, made of components and child objects. It sleeps until it is added to something in the scene, so it can be
/// built step by step, or be kept as a template and copied.
/// </summary>
public sealed partial class GameObject(string name = "Object") : Node
{
    bool on = true;
    bool shown;
    internal bool InScene;

    public string Name = name;
    public Layers Layer = Layers.Default;

    /// <summary>A free mark, for code that goes through many objects and treats some of them differently.</summary>
    public string Tag = "";

    /// <summary>Whether the object stays when another scene is loaded.</summary>
    public bool SurvivesLoads;

    /// <summary>The object's own switch. It is seen only if all its parents are switched on too.</summary>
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

    /// <summary>Whether the object is in the scene and switched on together with all its parents.</summary>
    public bool Shown => shown;

    /// <summary>
    /// Shows the object and everything below it. OnCreate of all new components runs before the first OnEnable, so that they find each other.
    /// An object that is shown already can still have components to enable, if it was moved to another parent during OnCreate.
    /// </summary>
    internal void Appear()
    {
        if (!shown) CreateShown();
        EnableShown();
    }

    /// <summary>Calls OnCreate of everything below a hidden object, as showing it would do.</summary>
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

    /// <summary>Destroys the object at the end of the frame. Until then it is still a child of its parent and keeps its place in a layout.</summary>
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
