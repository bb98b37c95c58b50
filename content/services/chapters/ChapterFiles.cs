using System.Security.Cryptography;
using System.Text;
using Content.Episodes;

namespace Content.Services;

/// <summary>Writes the files of the chapters that players download.</summary>
/// <remarks>
/// A file holds the templates of the chapter's levels, the things and materials of their seasons, and whatever is registered under
/// "Chapters/" and the chapter's number, such as "Chapters/9/Ep9Lvl1Success". The last part of the path is its name in the file.
/// </remarks>
public static class ChapterFiles
{
    const string Stamp = "written-by.txt";

    static readonly string[] travelling = ["Levels/", "Art/Levels.", "Seasons/", "Chapters/"];

    static IEnumerable<Chapter> Downloaded => Chapters.All.Where(chapter => chapter.Missions.Any(mission => mission.IsDownloaded));

    internal static DLCHandler AddHandler(SceneObject services)
    {
        Downloads.FillStore = Offer;
        return services.Add(
            new DLCHandler { downloader = services.Add<ContentDownloader>(), chaptersData = [.. Downloaded.Select(Record)] }
        );
    }

    internal static ChapterBundleData Record(Chapter chapter) =>
        new()
        {
            assetName = $"Chapter{chapter.Number}",
            chapterName = chapter.Name,
            index = chapter.Number,
            icon = Menus.ChapterLooks.Of(chapter.Number).Picture,
            isVideoBaseChapter = chapter.HasFilmFiles,
        };

    /// <summary>
    /// Makes sure that the chapters' files are in the folder from which they are downloaded.
    /// If the program was installed for all users, its own folder can't be written to, so they go to the player's data folder.
    /// </summary>
    public static void Offer()
    {
        if (Refresh(Downloads.Store) is not { } problem)
            return;
        var own = Path.Combine(DataFolder.OfUser, "offered");
        if (Refresh(own) == null)
            Downloads.Store = own;
        else
            Log.Warn($"The chapters can't be written, so those in {Downloads.Store} are offered: {problem}");
    }

    /// <summary>
    /// Writes all files, unless this very build has done so before and they haven't changed since.
    /// Returns the reason if it can't.
    /// </summary>
    static string? Refresh(string store)
    {
        // Makes the list of what the files may use. The game will need it to open them,
        // and making it only then would take as long as writing a file.
        _ = Resources.Get<Vocabulary>(Vocabulary.Path);
        var stamp = Path.Combine(store, Stamp);
        try
        {
            if (File.Exists(stamp) && File.ReadAllText(stamp) == StampOf(store))
                return null;
            // The stamp says that all files are complete, so it stays empty until they are.
            // Writing it now also shows at once whether the folder can be written to.
            WholeFile.Write(stamp, []);
            foreach (var chapter in Downloaded)
                Write(chapter, store);
            WholeFile.Write(stamp, Encoding.UTF8.GetBytes(StampOf(store)));
            return null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return e.Message;
        }
    }

    static string StampOf(string store)
    {
        var files = Downloaded.Select(chapter => PathOf(chapter, store)).Where(File.Exists);
        return string.Join(
            '\n',
            [Preparation.Program, .. files.Select(file => Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(file))))]
        );
    }

    static string PathOf(Chapter chapter, string store) => Path.Combine(store, new DLCHandler().PathOf(Record(chapter)));

    /// <summary>Writes a chapter's file and returns its path. An unchanged file keeps its date, so nobody downloads it again.</summary>
    internal static string Write(Chapter chapter, string store)
    {
        var path = PathOf(chapter, store);
        var file = Pack([.. Entries(chapter)]);
        if (!File.Exists(path) || !File.ReadAllBytes(path).AsSpan().SequenceEqual(file))
            WholeFile.Write(path, file);
        return path;
    }

    /// <summary>
    /// Things that belong to levels, seasons and chapters go into the file.
    /// What all levels share is installed with the game.
    /// </summary>
    internal static byte[] Pack(params (string Name, object Thing)[] entries) => new Bundle(entries).Write(Installed());

    static Library Installed() =>
        new(
            lendsType: type => type.Namespace != typeof(Levels.LevelWords).Namespace && type != typeof(Scenes.Seasons),
            lendsPath: path => !travelling.Any(path.StartsWith)
        );

    /// <summary>The types and operations that a downloaded chapter may use: those that the game's own chapters use.</summary>
    [Resource(Vocabulary.Path)]
    static Vocabulary Words() =>
        Prepared.Get(
            "vocabulary",
            Preparation.Program,
            () => Vocabulary.Of([.. Chapters.All.SelectMany(Things).Select(thing => thing.Thing)], Installed()),
            static (to, words) => words.Write(to),
            Vocabulary.Read
        );

    static IEnumerable<(string, object)> Entries(Chapter chapter) =>
        Things(chapter)
            .Select(entry => entry.Thing is Video && chapter.HasFilmFiles ? (entry.Name, Pack((DLCWithVideo.Entry, entry.Thing))) : entry);

    static IEnumerable<(string Name, object Thing)> Things(Chapter chapter)
    {
        var names = chapter.Missions.SelectMany(mission => mission.Templates).Distinct();
        var levels = names.Select(name => (Name: name, Template: Template("Levels/" + name))).ToList();
        foreach (var (name, template) in levels)
            yield return (name, chapter.HasFilmFiles ? ChapterFilms.WithStartFilm(template) : template);

        var seasons = Scenes.Seasons.All.FindAll(s => levels.Exists(l => l.Template.Get<LevelData>()!.gameSeasonForLevel == s.gameSeason));
        var paths = seasons
            .SelectMany(s => s.objectsToSpawn.Select(o => o.objectLink).Concat(s.materials.Select(m => m.MaterialToRetrieveFromResources)))
            .Concat(Resources.Paths.Where(path => path.StartsWith($"Chapters/{chapter.Number}/")).Order(StringComparer.Ordinal));
        foreach (var path in paths.Select(Resources.Clean).Distinct().ToList())
            yield return (path.Split('/')[^1], Resources.Get<object>(path)!);
    }
}
