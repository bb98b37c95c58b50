/*
 * Finds by reflection the methods marked as films, makes a named script of each, and writes a PNG
 * sheet for each one chosen. Run parses the words, matches names against All, and hands each
 * script to Shoot.Of, which plays it twice through Play, so a script must take the same number of
 * steps both times. Preparation.IsHasty and WithGirl are static and must be set before the first
 * script runs. The exit code is 1 if a film broke off.
 */
using System.Reflection;
using Xunit.Sdk;

namespace Tests;

/// <summary>The command behind <c>tools/film</c>: finds the marked scripts and writes a sheet for each.</summary>
static class Films
{
    public const string Help = """
        tools/film DIR [NAME...]   writes DIR/NAME.png for the film NAME, or for all films with NAME in their names; without a NAME for all
          --frames                 keeps each frame too, at its full size, in DIR/NAME/
          --girl                   Welna plays in place of Jory
          --hasty                  traces light roughly where none is prepared
        """;

    /// <summary>Whether games begin with the girl chosen.</summary>
    public static bool WithGirl { get; private set; }

    public sealed record Film(string Name, Action Script);

    /// <summary>
    /// A test with data rows gives one film per row, the row's values filling the placeholders in
    /// the name. A test without rows gets one empty row, or it would yield no film. Slashes go
    /// because the name becomes a file name.
    /// </summary>
    public static IEnumerable<Film> All =>
        from type in typeof(Films).Assembly.GetTypes()
        from method in type.GetMethods(
            BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly
        )
        let mark = method.GetCustomAttribute<FilmAttribute>()
        where mark != null
        from row in method.GetCustomAttributes<DataAttribute>().SelectMany(d => d.GetData(method)).DefaultIfEmpty([])
        select new Film(string.Format(mark.Name, row).Replace('/', '-'), () => Play(method, row));

    public static int Run(string[] words)
    {
        Preparation.IsHasty = words.Contains("--hasty");
        WithGirl = words.Contains("--girl");
        if (
            words.Where(w => w is not ("--hasty" or "--frames" or "--girl")).ToArray() is not [var folder, .. var names]
            || folder.StartsWith('-')
        )
            return Program.Refuse(Help);
        var all = All.OrderBy(f => f.Name).ToList();
        if (names.FirstOrDefault(n => Called(n).Count == 0) is { } unknown)
            return Program.Refuse($"There is no film \"{unknown}\". Films: {string.Join(", ", all.Select(f => f.Name))}");

        Directory.CreateDirectory(folder);
        var failed = 0;
        // Two names can match the same film. Distinct drops the repeat because both searches
        // return the same objects from the one list made above.
        foreach (var film in names.Length == 0 ? all : names.SelectMany(Called).Distinct())
        {
            var (frames, failure) = Shoot.Of(film.Script);
            var path = Path.Combine(folder, film.Name);
            if (frames.Count > 0)
            {
                using var sheet = FilmSheet.Of(frames);
                Png.Write(sheet, path + ".png");
                Console.WriteLine($"{path}.png: {frames.Count} frames");
            }
            if (words.Contains("--frames"))
                foreach (var (index, frame) in frames.Index())
                    Png.Write(frame.Picture, Path.Combine(Directory.CreateDirectory(path).FullName, $"{index + 1:00}.png"));
            frames.ForEach(f => f.Picture.Dispose());
            // A script without frames counts as broken off even if nothing was thrown. Frames
            // taken before a failure have been written by now.
            if (failure == null && frames.Count > 0)
                continue;
            failed++;
            Console.Error.WriteLine(
                $"{film.Name} broke off: {(failure is XunitException ? failure.Message : failure?.ToString() ?? "no pilot played")}"
            );
        }
        return failed == 0 ? 0 : 1;

        // An exact match wins, so a film can be chosen alone even if its name is part of a longer
        // one.
        List<Film> Called(string name) =>
            all.FindAll(f => f.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) is [_, ..] exact
                ? exact
                : all.FindAll(f => f.Name.Contains(name, StringComparison.OrdinalIgnoreCase));
    }

    static void Play(MethodInfo script, object?[] row)
    {
        var tests = script.IsStatic ? null : Activator.CreateInstance(script.DeclaringType!, nonPublic: true);
        using var ending = tests as IDisposable;
        var values = script.GetParameters().Select((p, i) => i < row.Length ? row[i] : p.DefaultValue).ToArray();
        // Without this flag an exception would arrive wrapped, and Run couldn't recognise a failed
        // assertion by its type.
        script.Invoke(tests, BindingFlags.DoNotWrapExceptions, null, values, null);
    }
}
