/*
 * Sets up a bare scene in which two running games connect and show on labels what they received.
 * The connection object and `TestRoom` are there from the start, while the spawner stays hidden
 * and is handed to `TestRoom`. The spawner holds the templates of two cubes, one for the master
 * and one for the client, and writes to the same `TextClass` as the scene's labels.
 */
using Content.Pictures;

namespace Content.Match;

/// <summary>For developers: start two games with <c>--network-test</c> and read what each of them received.</summary>
static class NetworkTestScene
{
    [Scene("NetworkTest")]
    static IEnumerable<SceneObject> Scene()
    {
        var test = new SceneObject("Network test");
        var eye = test.Part("Eye", new(0, 0, -7));
        eye.Tag = "MainCamera";
        eye.Add<Camera>();
        eye.Add<Sky>();
        test.Part("Marker", new(0, -2, 0)).Tag = "Respawn";
        test.Part("Connection").Add<PhotonConnectionManager>();

        var sheet = Sheets.Sheet("Labels");
        var lines = sheet.Panel("Page", 0, 220, 900, 480).Column("Lines", 0, 0, gap: 6);
        // `Line` adds to the column as it is called, so the order of these initialisers is the
        // order of the labels on the screen.
        var texts = sheet.Add(
            new TextClass
            {
                statusText = Line("Waiting for a second player"),
                counterText = Line(),
                numberText = Line(),
                StringText = Line(),
                floatText = Line(),
                boolText = Line(),
            }
        );
        sheet.Sign("Back", "back", Tone.Plum, -874, 460, 92, Key.Escape, Call.To(texts, t => t.BackButton())).Object.Keeps(-1, 1);

        var spawner = test.Part("Spawner").Hidden();
        // The spawner is part of the scene in both games, so its view gets a fixed number that is
        // the same in each.
        spawner.Add(new NetworkView { Id = MatchGroup.FirstView });
        spawner.Add(
            new InstantiateCube
            {
                customTexts = texts,
                Prefab = [Template(Network.Templates + "Master cube"), Template(Network.Templates + "Client cube")],
            }
        );
        test.Add(new TestRoom { spawner = spawner });
        return [.. Scenes.Lasting.Things(), test, sheet];

        Label Line(string says = "") => lines.Text(says, 40, 0, 0, 820, 60);
    }

    [Template(Network.Templates + "Master cube")]
    static SceneObject MasterCube() => Cube("Master cube", -5, Palette.Tomato);

    [Template(Network.Templates + "Client cube")]
    static SceneObject ClientCube() => Cube("Client cube", 5, Palette.Teal);

    /// <summary>
    /// The cubes differ in side and colour, -5 and tomato against 5 and teal, so it is clear at a
    /// glance whose is whose.
    /// </summary>
    static SceneObject Cube(string name, float x, Color color)
    {
        var cube = new SceneObject(name) { LocalPosition = new(x, -2, 0) };
        cube.Add<NetworkView>();
        cube.Add<MoveCube>();
        cube.Add(
            new Model
            {
                Mesh = MeshBuilder.Later(
                    name,
                    m =>
                    {
                        m.Use(Surfaces.Gloss, color);
                        m.Box(0, 0, 0, 1, 1, 1);
                    }
                ),
            }
        );
        return cube;
    }
}
