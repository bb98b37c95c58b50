/*
 * Exercises the store on disk behind Prepared.Get, which runs the maker when it has no usable file
 * and otherwise reads back what was written. Ask wraps that call and counts in made how often the
 * maker ran. Prepared.Folder is static, so the constructor points it at a new folder and Dispose
 * puts the earlier one back. The last test goes through whole scenes instead and counts the kept
 * shapes and lights.
 */
namespace Tests;

/// Data that is computed once and then kept.
public sealed class PreparedTests : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor body, so this still catches the folder from
    /// before the test.
    /// </summary>
    readonly string before = Prepared.Folder;
    int made;

    public PreparedTests()
    {
        Prepared.Folder = Directory.CreateTempSubdirectory("prepared").FullName;
        Session.Begin([], []);
    }

    public void Dispose()
    {
        Session.End();
        Directory.Delete(Prepared.Folder, recursive: true);
        Prepared.Folder = before;
    }

    /// Noise can't be compressed, so its file is as large as the noise itself.
    static byte[] Noise(int length)
    {
        var bytes = new byte[length];
        // The length is also the seed, so Noise(5000) gives the same bytes at each call and can
        // serve as the expected value.
        new Random(length).NextBytes(bytes);
        return bytes;
    }

    byte[] Ask(string name, int length = 5000, Action? meanwhile = null) =>
        Prepared.Get(
            name,
            "the same",
            () =>
            {
                Interlocked.Increment(ref made);
                meanwhile?.Invoke();
                return Noise(length);
            },
            static (to, bytes) => to.Write(bytes),
            from => from.ReadBytes(length)
        );

    static string[] Files(string pattern = "*") => Directory.GetFiles(Prepared.Folder, pattern);

    [Theory]
    [InlineData("a bit flipped")]
    [InlineData("half zeroed")]
    [InlineData("cut short")]
    [InlineData("empty")]
    public void A_damaged_file_is_made_again_once(string damage)
    {
        Ask("thing");
        var bytes = File.ReadAllBytes(Files().Single());
        // The noise alone takes up 5000 bytes, so the flipped bit lies inside the file and leaves
        // its length unchanged; only a check of the content can notice it.
        if (damage == "a bit flipped")
            bytes[3000] ^= 4;
        if (damage == "half zeroed")
            bytes.AsSpan(2500).Clear();
        File.WriteAllBytes(
            Files().Single(),
            bytes[
                ..(
                    damage == "empty" ? 0
                    : damage == "cut short" ? 4000
                    : bytes.Length
                )
            ]
        );

        // The first call finds the damage and makes the data a second time, the next one reads the
        // repaired file, so made ends at 2 and not 3.
        Assert.Equal(Noise(5000), Ask("thing"));
        Assert.Equal(Noise(5000), Ask("thing"));
        Assert.Equal(2, made);
    }

    [Fact]
    public void Over_the_budget_the_least_recently_used_files_go_and_what_is_needed_now_stays()
    {
        File.WriteAllText(Path.Combine(Prepared.Folder, "budget.txt"), "1");
        foreach (var (name, days) in new[] { ("older", 3), ("oldest", 9), ("old", 1) })
        {
            File.WriteAllBytes(Path.Combine(Prepared.Folder, name), Noise(300_000));
            File.SetLastWriteTimeUtc(Path.Combine(Prepared.Folder, name), DateTime.UtcNow.AddDays(-days));
        }
        // With the three older files that makes 1,500,000 bytes. Dropping the two oldest leaves
        // 900,000, which fits the budget, so old stays.
        Ask("first", 600_000);
        Assert.Equal(["budget", "first", "old"], Files().Select(Path.GetFileNameWithoutExtension).Order());
        // Now old goes as well. The 1,200,000 bytes that remain are still over the budget, but
        // both files were asked for in this session.
        Ask("second", 600_000);
        Assert.Equal(["budget", "first", "second"], Files().Select(Path.GetFileNameWithoutExtension).Order());
    }

    [Fact]
    public void What_several_threads_want_at_once_is_made_once()
    {
        // The pause of 100 ms keeps the first maker busy while the other threads arrive, so they
        // have to wait for its result.
        var askers = Enumerable.Range(0, 4).Select(_ => new Thread(() => Ask("thing", meanwhile: () => Thread.Sleep(100)))).ToList();
        askers.ForEach(t => t.Start());
        askers.ForEach(t => t.Join());
        Assert.Equal((1, 1), (made, Files().Length));
    }

    [Fact]
    public void A_folder_that_cant_be_written_only_costs_time()
    {
        var folder = Prepared.Folder;
        File.WriteAllText(Prepared.Folder = Path.Combine(folder, "a file"), "");
        var got = Ask("thing");
        // Put back before the check, so that Dispose deletes the real folder even when the check
        // fails.
        Prepared.Folder = folder;
        Assert.Equal(Noise(5000), got);
    }

    [Fact]
    public void A_room_that_several_scenes_share_is_kept_once_for_each_way_that_it_is_lit_or_painted()
    {
        // All scenes use the same names for their room and the one thing in it, so only light and paint tell them apart.
        Prepare("day", "FF0000", lampAt: 1);
        Prepare("the same day", "FF0000", lampAt: 1);
        Assert.Equal((1, 1), Kept);
        // Moving the lamp adds a light file and leaves the shape shared; the new paint below adds
        // one of each.
        Prepare("lit otherwise", "FF0000", lampAt: 2);
        Assert.Equal((1, 2), Kept);
        Prepare("painted otherwise", "0000FF", lampAt: 1);
        Assert.Equal((2, 3), Kept);

        var madeSoFar = Prepared.Made;
        foreach (var scene in new[] { "day", "lit otherwise", "painted otherwise" })
            Preparation.Make(scene);
        Assert.Equal(madeSoFar, Prepared.Made);

        static void Prepare(string scene, Color paint, float lampAt)
        {
            Scenes.Register(
                scene,
                () =>
                {
                    SceneObject crate = new("crate"),
                        lamp = new("lamp") { Position = new(0, lampAt, 0) };
                    var mesh = MeshBuilder.Later(
                        "crate",
                        m =>
                        {
                            m.Use(new Material("paint"), paint);
                            m.Box(0, 0, 0, 0.2, 0.2, 0.2, 0);
                        }
                    );
                    crate.Add(new Model { IsStill = true, Mesh = mesh });
                    lamp.Add<Lamp>();
                    return [crate, lamp];
                }
            );
            Preparation.Make(scene);
        }
    }

    static (int Shapes, int Lights) Kept => (Files("shape of*").Length, Files("light of*").Length);
}
