namespace Engine;

public sealed partial class GameObject
{
    // A ship has thousands of copies with the same name, so the text is made only once.
    static readonly Func<string, string> nameOfCopy = Memo.Of(static (string name) => name + "(Clone)");

    /// <summary>
    /// Puts a copy into the scene or below a parent. When this method returns, all its components have been created and enabled.
    /// </summary>
    public GameObject Copy(Vector3? at = null, GameObject? parent = null, Quaternion? rotation = null)
    {
        var copy = Copier.Copy(this);
        copy.Name = nameOfCopy(Name);
        var under = parent ?? Scene.Root;
        if (at is { } place) copy.LocalPosition = under.IsRoot ? place : under.ToLocal(place);
        if (rotation is { } turn)
        {
            copy.parent = under;
            copy.Rotation = turn;
            copy.parent = null;
        }
        under.Add(copy);
        return copy;
    }

    internal override Node CloneShallow()
    {
        var copy = (GameObject)base.CloneShallow();
        copy.parent = copy.firstChild = copy.lastChild = copy.next = copy.previous = null;
        copy.ChildCount = 0;
        copy.InScene = copy.shown = copy.Gone = false;
        copy.MovedListener = null;
        copy.Twin = null;
        copy.stale = true;
        return copy;
    }
}
