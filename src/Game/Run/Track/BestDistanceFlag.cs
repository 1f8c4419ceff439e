using static Engine.Anchor;

namespace Trovano;

static class BestDistanceFlag
{
    const float MetresOfAUnit = 0.011f, Height = 5.1f;

    [Template("Ostrix/Prefabs/UI/FarthestDistenceFlag")]
    static GameObject Build()
    {
        var text = Kit.Text("Zone Title", "", Theme.Hero.At(86)).At(Centre, 0, 0, 560, 120);
        var cloth = Kit.Box("Canvas").Sized(620, 150).And<FacesTheCamera>().And<Canvas>(static c => c.Space = CanvasSpace.World)
            .With(Kit.Panel("cloth", Look.Banner, Hue.Gold).Fill(), text);
        cloth.Layer = Layers.Default;
        // The cloth hangs with one edge at the pole.
        (cloth.LocalPosition, cloth.LocalScale) = (new(3.5f, Height, -0.1f), new(MetresOfAUnit));

        var flag = new GameObject("FarthestDistenceFlag");
        Scenery.Show(flag, Scenery.Mesh("Savannah", "bestFlag"),
            Scenery.Mesh("Savannah", "bestFlag", far: true), Scenery.Skin("Savannah", "plain", Paint.Things));
        return flag.With(cloth);
    }

    /// <summary>The camera of a photo looks at the flag from behind. The cloth turns, so that it can be read from there too.</summary>
    sealed class FacesTheCamera : Component
    {
        public override void OnUpdate()
        {
            if (Camera.Main is { } eye) Object.LocalEuler = new(0, eye.Position.Z > Position.Z ? 180 : 0, 0);
        }
    }
}
