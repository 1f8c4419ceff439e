namespace Engine.Desktop;

/// <summary>A place far from everything in the game, with a camera like that of a ride, where things can be drawn to try them out.</summary>
sealed class Backstage : IDisposable
{
    static readonly Vector3 place = new(0, -5000, 0);

    readonly GameObject root = Scene.Add(new GameObject("backstage") { Position = place });

    public Camera Camera { get; }

    public Backstage()
    {
        Camera = root.Add(new GameObject("camera")).Add<Camera>(static c => c.Depth = float.MaxValue);
        Camera.LocalPosition = new(0, 12, -16);
        Camera.Object.LookAt(place + new Vector3(0, 2, 12));
    }

    public MeshRenderer Show(Mesh mesh, Vector3 at) => root.Add(new GameObject(mesh.Name) { LocalPosition = at }).Add<MeshRenderer>(r => r.Mesh = mesh);

    public void Hang<T>() where T : Graphic, new() => root.Add(Kit.Box("sign").Sized(4, 4).And<Canvas>(static c => c.Space = CanvasSpace.World)).Add<T>();

    public void Dispose() => root.DestroyNow();
}
