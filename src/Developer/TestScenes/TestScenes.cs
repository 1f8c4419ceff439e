/*
 * Builds small scenes for measuring and trying things: groups that can be switched off, growing
 * crowds, a collision, and the skins of a species. Each scene method places its camera and its
 * objects, and most add steps or sliders that act on a test component. Render, Spawning and
 * Collision stand on a bare plane, while Animals runs inside the opened game and waits for
 * OnArrival. The helpers at the end build and place the props.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Scenes that show one thing alone, to try it out or to see what it costs.</summary>
sealed class TestScenes : GameScenes
{
    const string Place = "Savannah", Zone = "plain";

    [Scene]
    void Render()
    {
        Environment.Current = Lighting.Of(Place);
        View(new(0, 9, -16), new(0, 1, 12), 56);
        var root = new GameObject("render test");
        var test = root.Add<RenderTestController>();
        root.Add(test.floor = Plane());
        test.buffalos = Herd(root, "buffalo", -6);
        test.elephants = Herd(root, "elephant", 0);
        test.giraffes = Herd(root, "giraffe", 7);
        // The walls get a parent of their own, because BatchEnvironment puts the joined mesh on
        // this object.
        var walls = root.Add(test.wallRoot = new GameObject("walls"));
        test.walls = Row(walls, "boulder", 14, 6);
        test.pebbles = Row(root, "pebbles", 4, 8);
        test.grass = Row(root, "tallGrass", 9, 10);
        test.obstacles = Row(root, "termiteHill", 11, 4);
        test.softLight = Row(root, "embers", 2, 6);
        // Takes the particles of buffaloes and elephants, not of giraffes. An animal without
        // particles yields null, which OfType drops.
        test.shadows = [.. test.buffalos.Concat(test.elephants).Select(static animal => animal.GetInChildren<Particles>()?.Object).OfType<GameObject>()];
        test.singleCamera = Camera.Object;
        // Starts switched off, as the opposite of the single camera, because ToggleCameras swaps
        // the two.
        root.Add(test.multiCameras = new GameObject("two cameras") { On = false });
        for (int i = 0; i < 2; i++) Eye(test.multiCameras);
        // The search must include hidden objects, since the parent of these cameras is off. The
        // mask holds every layer but Ground.
        var eyes = root.Add<DebugController>(c => (c.cameras, c.testLayerMask) = ([.. test.multiCameras.All<Camera>(hidden: true)], ~Layers.Ground));
        // Without this the floor would not be on the layer that the mask leaves out.
        foreach (var part in test.floor.All<MeshRenderer>(hidden: true)) part.Object.Layer = Layers.Ground;
        Show(root);
        Step("buffaloes", test.ToggleBuffalos);
        Step("elephants", test.ToggleElephants);
        Step("giraffes", test.ToggleGiraffes);
        Step("dust", test.ToggleBlendShadows);
        Step("walls", test.ToggleWalls);
        Step("pebbles", test.TogglePebbles);
        Step("grass", test.ToggleGrass);
        Step("soft light", test.ToggleSoftLight);
        Step("obstacles", test.ToggleObstacles);
        Step("floor", test.ToggleFloor);
        Step("sky", test.ToggleSky);
        Step("shadows", test.ToggleShadows);
        Step("cameras", test.ToggleCameras);
        Step("second of two cameras", () => eyes.ToggleCamera(1));
        Step("all but the ground", eyes.SwitchMainCameraMask);
        // Unlike the toggles, this is not undone by a second press.
        Step("all in one mesh", test.BatchEnvironment);
    }

    [Scene]
    void Spawning()
    {
        Environment.Current = Lighting.Of(Place);
        View(new(0, 14, -22), new(0, 0, 20), 60);
        Show(Plane());
        var field = new GameObject("field");
        var bulls = Kit.Text("Bulls", "", Theme.Hero.At(44)).At(Top, 0, -40, 600, 60);
        var bendies = Kit.Text("Bendies", "", Theme.Hero.At(44)).At(Top, 0, -110, 600, 60);
        var test = field.Add<TestUI>(t => (t.bullPrefab, t.bendyPrefab, t.bullCountText, t.bendyCountText) =
            (AnimalLook.Build("buffalo"), Scenery.Build(Place, Zone, "cactus"), bulls.Get<Text>()!, bendies.Get<Text>()!));
        Show(field);
        Show(bulls);
        Show(bendies);
        Step("bulls", test.AddBulls);
        Step("cacti", test.AddBendy);
        // Starts with one batch of each, so both counters show 5 at once.
        test.AddBulls();
        test.AddBendy();
    }

    [Scene]
    void Collision()
    {
        Environment.Current = Lighting.Of(Place);
        View(new(0, 12, -26), new(0, 1, 0));
        Show(Plane());
        // The trigger glows when touched, and the solid boulder is the one that moves. Their
        // centres are 6 metres apart, which the mover covers in 1.2 seconds at 5 metres a second.
        Show(Solid("boulder", isTrigger: true).And<CollisionTest>(), new(3, 0, 0));
        Show(Solid("boulder", isTrigger: false).And<CollisionTestMover>(), new(-3, 0, 0));
    }

    /// <summary>Shows all skins of a species as they run.</summary>
    [Scene]
    void Animals()
    {
        const int height = 400;
        OpenGame();
        Camera.Object.On = true;
        // Made here so that the sliders below can refer to it, but added to the scene only on
        // arrival.
        var preview = new GameObject("preview").Add<AnimalDevPreview>(static p => p.genusToPreview = GenusName.zebra);
        // High above the ship, where there is nothing else.
        OnArrival(() =>
        {
            // Hides the game's interface. Its main camera is switched off below, so that the
            // camera of this scene shows the picture.
            UIController.Instance.uiAnim?.Object.GetOrAdd<CanvasGroup>().Alpha = 0;
            Scene.Add(preview.Object).Position = new(0, height, 0);
            CameraController.Instance.mainCamera?.Enabled = false;
        });
        Size = (1920, 720);
        // With the usual spacing of 5, the fourth animal stands at x = 15, straight ahead of the
        // camera.
        View(new(15, height + 5, -20), new(15, height + 1, 0), 40);
        Seconds = 6;
        Slider("metres between them", 0, 10, 5, metres => preview.animalSpacing = metres);
        // The slider serves as a switch: above 0.5 the animals are turned by 180 degrees.
        Slider("turned round", 0, 1, 1, turned => preview.flipAnimalDirection = turned > 0.5f);
    }

    /// <summary>
    /// Has the same place, target and angle as the view in Render, so switching cameras keeps the
    /// picture. Depth is the number of children after adding: 1 for the first camera, 2 for the
    /// second.
    /// </summary>
    static void Eye(GameObject cameras)
    {
        var eye = cameras.Add(new GameObject("camera")).Add<Camera>(c => (c.FieldOfViewDegrees, c.Depth) = (56, cameras.ChildCount));
        eye.Object.Position = new(0, 9, -16);
        eye.Object.LookAt(new(0, 1, 12));
    }

    /// <summary>
    /// The box is 2 high with its centre at 1, so it reaches from the ground up to 2.
    /// </summary>
    static GameObject Solid(string prop, bool isTrigger) =>
        Scenery.Build(Place, Zone, prop).And<Collider>(c => (c.Centre, c.Size, c.IsTrigger) = (new(0, 1, 0), new(2), isTrigger));

    static GameObject Plane() => Scenery.Build(Place, Zone, "shelf");

    /// <summary>
    /// Four animals in a line, at z = 2, 7, 12 and 17.
    /// </summary>
    static GameObject[] Herd(GameObject root, string species, float x) =>
        [.. Enumerable.Range(0, 4).Select(i => Put(root, AnimalLook.Build(species), x, 2 + i * 5))];
    /// <summary>
    /// Places count pairs, left and right of the middle. Whole-number division gives both of a pair
    /// the same z: a count of 6 makes 12 props, at z = 0, 4 and so on up to 20.
    /// </summary>
    static GameObject[] Row(GameObject root, string prop, float x, int count) =>
        [.. Enumerable.Range(0, count * 2).Select(i => Put(root, Scenery.Build(Place, Zone, prop), i % 2 == 0 ? x : -x, i / 2 * 4))];

    static GameObject Put(GameObject root, GameObject o, float x, float z)
    {
        root.Add(o).LocalPosition = new(x, 0, z);
        return o;
    }
}
