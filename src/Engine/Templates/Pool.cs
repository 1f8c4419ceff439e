namespace Engine;

sealed class Pool
{
    /// <summary>The least number of copies by which an empty pool grows. It also doubles, so that few frames have to make copies.</summary>
    const int LeastGrowth = 4;

    /// <summary>The most copies by which a pool grows. Doubling the thousand carriages of a long ship would take two megabytes that nobody needs.</summary>
    const int MostGrowth = 64;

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
        resting.EnsureCapacity(size + inUse.Count);
        inUse.EnsureCapacity(size + inUse.Count);
    }

    void Grow()
    {
        // Some copies were destroyed together with the scene that they were in.
        inUse.RemoveAll(static copy => !copy.Alive);
        Fill(Math.Clamp(inUse.Count, LeastGrowth, MostGrowth));
    }

    // OnCreate runs now, so that taking the copy is quick. OnEnable runs only when it is taken.
    GameObject Make()
    {
        bool on = template.On;
        template.On = false;
        var copy = template.Copy(parent: Root);
        template.On = on;
        made(copy);
        copy.CreateUnseen();
        return copy;
    }

    public GameObject Take(Vector3 at, Quaternion rotation, GameObject? parent)
    {
        while (resting.TryPeek(out var rested) && !rested.Alive) resting.Pop();
        if (resting.Count == 0) Grow();
        var copy = resting.Pop();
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
