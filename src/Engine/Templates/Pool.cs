namespace Engine;

sealed class Pool
{
    readonly GameObject template;
    readonly Action<GameObject> made;
    readonly Stack<GameObject> resting = [];
    readonly List<GameObject> inUse = [];

    public Pool(GameObject template, Action<GameObject> made)
    {
        (this.template, this.made) = (template, made);
        Root = new GameObject("Pool of " + template.Name) { SurvivesLoads = true };
        Scene.Root.Add(Root);
    }

    public GameObject Root { get; }
    public IReadOnlyList<GameObject> InUse => inUse;
    public IEnumerable<GameObject> Copies => resting.Concat(inUse);

    public void Fill(int size)
    {
        while (resting.Count < size) resting.Push(Make());
    }

    // Made hidden, so that it is created when it is first taken.
    GameObject Make()
    {
        bool on = template.On;
        template.On = false;
        var copy = template.Copy(parent: Root);
        template.On = on;
        made(copy);
        return copy;
    }

    public GameObject Take(Vector3 at, Quaternion rotation, GameObject? parent)
    {
        GameObject? copy = null;
        while (copy is null && resting.TryPop(out var rested))
            if (rested.Alive) copy = rested;
        copy ??= Make();
        copy.SetParent(parent ?? Scene.Root, keepWorld: false);
        copy.LocalScale = template.LocalScale;
        copy.Rotation = rotation;
        copy.Position = at;
        inUse.Add(copy);
        copy.On = true;
        return copy;
    }

    public void Return(GameObject copy)
    {
        int place = inUse.IndexOf(copy);
        if (place < 0) return;
        inUse.RemoveAt(place);
        if (!copy.Alive) return;
        copy.SetParent(Root, keepWorld: false);
        copy.On = false;
        resting.Push(copy);
    }

    public void ReturnAll()
    {
        for (int i = inUse.Count - 1; i >= 0; i--) Return(inUse[i]);
    }
}
