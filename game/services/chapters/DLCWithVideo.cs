/// <summary>Plays one of the level's three films from the file that came with its chapter.</summary>
public class DLCWithVideo : Component
{
    /// <summary>The name of the only entry in a film's file, which is a bundle.</summary>
    public const string Entry = "film";

    public CinematicType cinematicType;

    [Required]
    public VideoPlayer VPL = null!;

    static string videoName => $"Ep{Constant.currentEpisode}Lvl{Constant.CurrLevel}";

    protected override void OnStart()
    {
        VPL.Clip = Read(videoName + cinematicType);
        // If the film is missing, report it as ended at once, so that nothing waits for it in vain.
        if (VPL.Clip == null)
            VPL.Ended.Invoke();
        else
            VPL.Play();
    }

    static Video? Read(string name)
    {
        if (DataFolder.Path == null || new FileInfo(DLCHandler.FilmFile(name)) is not { Exists: true, Length: <= Bundle.MostBytes } file)
            return null;
        try
        {
            return Bundle.Read(File.ReadAllBytes(file.FullName)).Get<Video>(Entry);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Warn($"The film {name} can't be played: {e.Message}");
            return null;
        }
    }
}
