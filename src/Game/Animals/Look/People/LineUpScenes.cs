namespace Trovano;

/// <summary>Scenes that put people side by side, each on a plinth, to be compared.</summary>
abstract class LineUpScenes : Scenes
{
    const int Across = 6;
    const float Wide = 2.2f, High = 3.4f, FieldOfViewDegrees = 8;

    protected void LineUp(IEnumerable<GameObject> people, float turnedDegrees = 165)
    {
        Environment.Current = Lighting.Of("Portrait");
        var clay = new MeshBuilder();
        clay.Box(new(0, -0.1f, 0), new(0.8f, 0.1f, 0.8f), 0);
        var (plinth, paint) = (clay.Build("plinth"), Skin.Of("plinth", "#f3dcb8"));
        int count = 0;
        foreach (var person in people)
        {
            var at = new Vector3((count % Across - (Across - 1) / 2f) * Wide, -(count / Across) * High, 0);
            Show(person, at).Euler = new(0, turnedDegrees, 0);
            Show(new GameObject("plinth").And<MeshRenderer>(r => (r.Mesh, r.Skin, r.CastsShadow, r.ReceivesShadow) = (plinth, paint, false, false)), at);
            // They are meant to be seen as from close by.
            foreach (var renderer in person.All<MeshRenderer>(hidden: true)) renderer.FarMesh = null;
            count++;
        }
        int rows = (count + Across - 1) / Across;
        var middle = new Vector3(0, High - 0.4f - rows * High / 2, 0);
        float far = rows * High / 2 / MathF.Tan(float.DegreesToRadians(FieldOfViewDegrees / 2));
        // From far away, or the lower rows would be seen from above.
        View(from: middle + new Vector3(0, far * 0.1f, -far), at: middle, FieldOfViewDegrees);
        Size = (1500, (int)(1500 * rows * High / (Across * Wide)));
    }

    protected static GameObject Rider(HatEntry hat, int look, bool male = false, bool owned = true)
    {
        var rider = new GameObject("rider");
        var looks = rider.Add<PlayerCustomizerBase>();
        looks.Wear(rider.Add(RiderLook.Build()).Find("ctrl_main")!);
        rider.Add<Animator>(static a => a.Controller = RiderMoves.Controller());
        looks.ActivateHat(hat.Build().Get<HatDef>(), male, look % RiderLook.ComplexionCount, look % RiderLook.ClothesCount, owned);
        return rider;
    }

    protected static HatEntry[] Hats => Content.Read<HatEntry[]>("Hats/Collection");
}
