namespace Desktop;

/// <summary>Writes sounds of the game as WAV files, to listen to and to measure.</summary>
static class Sounds
{
    public static int Write(string folder, string[] beginnings)
    {
        Launch.Begin();
        var count = Content.SoundLibrary.WriteWaves(folder, beginnings);
        Console.WriteLine(count == 0 ? $"No sound is called {string.Join(" or ", beginnings)}." : $"{count} files in {folder}");
        return count == 0 ? 1 : 0;
    }
}
