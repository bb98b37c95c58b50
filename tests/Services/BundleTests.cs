/*
 * Packs objects with ChapterFiles.Pack, reads the bytes back with Bundle.Read, and checks what
 * comes out or why it was refused. Some tests compare a round trip field by field or by identity.
 * Others forge files and expect an InvalidDataException that names the reason, or damage bytes at
 * random and accept either a result or that same exception. Launch.Begin comes first in each test,
 * before templates and saved values are used.
 */
using Content.Services;

namespace Tests;

/// The files that chapters are sent in.
public class BundleTests
{
    [Fact]
    public void Every_level_can_travel_and_comes_out_as_it_went_in()
    {
        Launch.Begin();
        foreach (var path in Resources.Templates.Where(path => path.StartsWith("Levels/")).ToList())
        {
            var level = Resources.Get<SceneObject>(path)!;
            var file = ChapterFiles.Pack((path, level));
            var read = Bundle.Read(file).Get<SceneObject>(path)!;
            Assert.Equal(Outline(level), Outline(read));
        }
    }

    /// Each authored field of each component: plain values in full, references by what they point to.
    static IEnumerable<string> Outline(SceneObject root) =>
        from component in root.AllInChildren<Component>()
        from field in CopyPlan.Of(component.GetType()).Fields
        let at = component.Object
        select $"{component} {at.Active} {at.Tag} {at.Layer} {at.LocalPosition} {at.LocalScale} {field.Name} {Said(field.GetValue(component))}";

    /// <summary>
    /// Turns a value into text for Outline. Things, components and assets end in a short text,
    /// which stops the walk from following references in circles; lists are opened item by item and
    /// other values field by field, so a list of 1 and 2 becomes "1,2". The order of the cases
    /// counts: a string is also an IEnumerable and has to be caught before that case.
    /// </summary>
    static string Said(object? value) =>
        value switch
        {
            SceneObject thing => thing.Path,
            Mesh mesh => $"{mesh} of {mesh.Triangles.Length}",
            null or string or Component or Asset or Enum or float or int or bool => $"{value}",
            System.Collections.IEnumerable list => string.Join(',', list.Cast<object?>().Select(Said)),
            _ => string.Join(',', CopyPlan.Of(value.GetType()).Fields.Select(field => Said(field.GetValue(value)))),
        };

    [Fact]
    public void Own_art_travels_and_installed_art_is_only_named()
    {
        Launch.Begin();
        var sound = new AudioClip("beep", 0.1f, () => [1, 2, 3]) { Caption = "Beep" };
        var paint = new Material("paint") { Picture = new("dot", 1, 1, () => [9, 8, 7, 255]), Glow = 0.5f };
        paint.Numbers["_Blend"] = 2;
        var installed = AudioClip.Named("ui_press");

        // Sound and paint share the name "a", and Get tells them apart by type. Paint also goes in
        // as "c" and has to come back as one object, not two equal ones; the installed sound has
        // to be the very object that the program already holds.
        var read = Bundle.Read(ChapterFiles.Pack(("a", sound), ("a", paint), ("b", installed), ("c", paint)));
        Assert.Equal([1, 2, 3], read.Get<AudioClip>("a")!.Samples);
        var material = read.Get<Material>("a")!;
        Assert.Equal([9, 8, 7, 255], material.Picture!.Pixels);
        Assert.Equal((0.5f, 2), (material.Glow, material.Number("_Blend")));
        Assert.Same(material, read.Get<Material>("c"));
        Assert.Same(installed, read.Get<AudioClip>("b"));
    }

    [Fact]
    public void Code_does_not_travel_and_the_message_says_where_it_is()
    {
        Launch.Begin();
        var level = new SceneObject("Level");
        level.Add(
            new Button
            {
                OnClick = new(
                    new Call
                    {
                        Target = level,
                        Operation = "Destroy",
                        Argument = (Action)(() => { }),
                    }
                ),
            }
        );
        // Pack itself refuses a delegate, with NotSupportedException instead of the
        // InvalidDataException that reading gives, and the message names the component and field
        // that hold it.
        Assert.Contains("Button.OnClick", Assert.Throws<NotSupportedException>(() => ChapterFiles.Pack(("x", level))).Message);
    }

    [Theory]
    [InlineData("a component of the program", "carries a DLCHandler")]
    [InlineData("its operation on an installed one", "reaches for Services")]
    [InlineData("a private operation", "calls \"EndClip\"")]
    [InlineData("a public one that no chapter calls", "calls \"CancelAll\"")]
    [InlineData("an event of a clip", "calls \"GetSaveVideo\"")]
    [InlineData("any class for an argument", "wrong type")]
    public void A_chapter_from_elsewhere_names_only_what_our_own_do(string forged, string reason)
    {
        Launch.Begin();
        var level = new SceneObject("Level");
        var ours = level.Add<AudioSource>();
        // Puts a DLCHandler into an installed template, so that the forged call has a target
        // outside the file. Add returns the component, hence the step back to its Object.
        Resources.Register("Things/Services", () => new SceneObject("Services").Add(new DLCHandler { downloader = new() }).Object);
        var services = Resources.Get<SceneObject>("Things/Services")!.Get<DLCHandler>()!;
        // The calls on "ours" have a target inside the file, so it must be the operation or its
        // argument that gets them refused. A Bundle as the argument of Play is the case of a wrong
        // type.
        Component carried = forged switch
        {
            "a component of the program" => new DLCHandler { downloader = new() },
            "its operation on an installed one" => Calls(services, nameof(DLCHandler.GetSaveVideo), "../../autostart"),
            "a private operation" => Calls(ours, "EndClip"),
            "a public one that no chapter calls" => Calls(ours, nameof(Component.CancelAll)),
            "an event of a clip" => new ClipPlayer { Clips = [PartsClip.Read("x", "1 . show 1 | 0 @GetSaveVideo ../../autostart")] },
            _ => Calls(ours, nameof(AudioSource.Play), new Bundle([])),
        };
        level.Add(carried);
        Assert.Contains(reason, Assert.Throws<InvalidDataException>(() => Bundle.Read(ChapterFiles.Pack(("x", level)))).Message);

        // Names the operation as plain text, so a private one like EndClip can be forged as well.
        static Button Calls(Component target, string operation, object? argument = null) =>
            new()
            {
                OnClick = new(
                    new Call
                    {
                        Target = target,
                        Operation = operation,
                        Argument = argument,
                    }
                ),
            };
    }

    [Fact]
    public void Nothing_that_would_bring_the_program_down_gets_in()
    {
        Launch.Begin();
        var tower = new SceneObject();
        var top = tower;
        for (var i = 0; i < 200; i++)
        {
            var next = new SceneObject();
            next.SetParent(top);
            top = next;
        }
        // The tower is nested 200 deep, the triangle points at position 7 of a mesh with one
        // position, and the picture of 100 by 1 brings 4 bytes, as many as a single pixel has in
        // the test of own art. Depth has to be refused in advance because a stack overflow can't
        // be caught in .NET.
        object[] bad = [tower, new Mesh { Positions = [default], Triangles = [0, 0, 7] }, new Picture("wide", 100, 1, () => [0, 0, 0, 0])];
        Assert.All(bad, thing => Assert.Throws<InvalidDataException>(() => Bundle.Read(ChapterFiles.Pack(("x", thing)))));
    }

    [Theory]
    [InlineData("a solid thing at no place", "the number NaN")]
    [InlineData("a solid thing 10,000 km wide", "the number 10000000")]
    [InlineData("a mesh without end", "the number Infinity")]
    [InlineData("countless materials", "fill the memory")]
    [InlineData("endless lists", "fill the memory")]
    [InlineData("a hundred screens", "fill the memory")]
    [InlineData("fifty million things", "the number 50000000")]
    [InlineData("calls that are each other's arguments", "nested too deeply")]
    [InlineData("an argument that holds itself", "holds itself")]
    [InlineData("one that destroys an installed template", "Call.Target reaches for")]
    [InlineData("one that switches an installed template", "EnableDisableObject.")]
    public void A_forged_file_is_refused_before_it_does_harm(string forged, string reason)
    {
        Launch.Begin();
        var level = new SceneObject("Level");
        Resources.Register("Things/Lamp", () => new SceneObject("Lamp"));
        var lamp = Resources.Get<SceneObject>("Things/Lamp")!;
        (string, object)[] entries = [("x", level)];
        switch (forged)
        {
            case "a solid thing at no place":
                level.Add<BoxCollider>();
                level.LocalPosition = new(float.NaN);
                break;
            case "a solid thing 10,000 km wide":
                level.Add(new BoxCollider { Size = new(1e7f, 1, 1) });
                break;
            case "a mesh without end":
                entries = [("x", new Mesh { Positions = [new(float.PositiveInfinity)] })];
                break;
            case "countless materials":
                entries = [.. Enumerable.Range(0, 300_000).Select(_ => ("", (object)new Material("")))];
                break;
            case "endless lists":
                // Ten lists of 900,000 empty places make nine million references.
                for (var i = 0; i < 10; i++)
                    level.Add(new EnableDisableObject { objectsToDisableOnEnable = new SceneObject?[900_000] });
                break;
            case "a hundred screens":
                entries = [.. Enumerable.Range(0, 100).Select(_ => ("", (object)new RenderPicture(2048, 2048)))];
                break;
            case "fifty million things":
                level.Add(new SpawnRandomObjects { numberOfObjectsToSpwn = 50_000_000 });
                break;
            case "calls that are each other's arguments":
                // The list is flat, but copying the last call means going through all the others.
                var list = new SceneObject("List");
                var calls = new List<Call> { Call.Switch(list, true) };
                // The last call so far becomes the argument of the next, so the final one leads
                // down a chain of 150,000 calls to the first.
                while (calls.Count < 150_000)
                    calls.Add(
                        new()
                        {
                            Target = list,
                            Operation = "Active",
                            Argument = calls[^1],
                        }
                    );
                list.Add(new EnableDisableInvoke { onEnable = new([.. calls]) });
                level.Add(new EnableDisableInvoke { onEnable = new(calls[^1]) });
                entries = [("list", list), .. entries];
                break;
            case "an argument that holds itself":
                var call = Call.Switch(level, true);
                call.Argument = call;
                level.Add(new EnableDisableInvoke { onEnable = new(call) });
                break;
            case "one that destroys an installed template":
                level.Add(new Button { OnClick = new(Call.To(lamp, l => l.Destroy())) });
                break;
            case "one that switches an installed template":
                level.Add(new EnableDisableObject { objectsToDisableOnEnable = [lamp] });
                break;
        }
        // Packing stays outside the check, so the refusal must come from Read and the memory for
        // packing isn't counted. The counter adds up the bytes this thread has allocated, freed
        // ones too; Read may use at most 400 million before it refuses.
        var file = ChapterFiles.Pack(entries);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Assert.Contains(reason, Assert.Throws<InvalidDataException>(() => Bundle.Read(file)).Message);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 400_000_000);
    }

    [Theory]
    [InlineData("AllEpisodesUnlocked", 0, true)]
    [InlineData("SleeperTutorialShown", 1, false)]
    public void What_a_chapter_tells_once_is_saved_under_names_of_its_own(string key, int savedBefore, bool isTold)
    {
        Launch.Begin();
        Preferences.SetInt(key, savedBefore);
        var card = new SceneObject("Card");
        card.Add(new ToldOnce { key = key });
        var read = Bundle.Read(ChapterFiles.Pack(("x", card))).Get<SceneObject>("x")!;
        // The left clone is made first: it shows the card and uses up the one time, so the right
        // one stays off. A 1 saved beforehand keeps even the first clone off. The value under the
        // plain key must be the same afterwards.
        Assert.Equal((isTold, false), (read.Clone().Active, read.Clone().Active));
        Assert.Equal(savedBefore, Preferences.GetInt(key, 0));
    }

    [Fact]
    public void A_file_with_any_bytes_changed_and_a_fitting_checksum_is_read_or_refused()
    {
        Launch.Begin();
        var file = ChapterFiles.Pack(("x", Resources.Get<SceneObject>("Levels/Ep1Lvl2Free")!));
        var plain = ((MemoryStream)PackedFile.Unpack(file, int.MaxValue).BaseStream).ToArray();
        var (dice, refused) = (new Random(1), 0);
        for (var i = 0; i < 300; i++)
        {
            var changed = plain.ToArray();
            // Next gives a start from 0 to Length - 5, so four bytes fit in. Each round changes a
            // fresh copy, and the fixed seed makes a failure repeatable.
            dice.NextBytes(changed.AsSpan(dice.Next(changed.Length - 4), 4));
            // Packing again gives the changed bytes a checksum that fits, so the damage reaches
            // the reader of the content.
            var failure = Record.Exception(() => Bundle.Read(PackedFile.Pack(to => to.Write(changed))));
            Assert.True(failure is null or InvalidDataException, failure?.ToString());
            refused += failure == null ? 0 : 1;
        }
        // At least one refusal is needed to show that the changes hit something that is checked.
        Assert.NotEqual(0, refused);
    }
}
