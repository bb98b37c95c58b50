/*
 * Runs ads, remote values, consent, settings and logs against a temporary data folder, with
 * outcomes chosen through static settings such as Ads.Settings. Requests are answered during later
 * steps of the game loop, so tests call Pass to let time go by before they look at the result. The
 * folder outlives a session, so several tests end one or begin another on the same folder to see
 * what was kept. Dispose ends the session first and deletes the folder after it.
 */
using static Tests.Rig;

namespace Tests;

/// The stand-ins for outside services: a test can choose the outcome, and each request has exactly one.
public sealed class ServiceTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("services").FullName;

    public ServiceTests() => Session.Begin([], [], folder);

    public void Dispose()
    {
        Session.End();
        Directory.Delete(folder, recursive: true);
    }

    class Clock : Component
    {
        public int Frames;

        protected override void OnFrame() => Frames++;
    }

    [Theory]
    [InlineData("watched", null, "Opened Seen Paid Watched Earned Closed")]
    [InlineData("closed early", null, "Opened Seen Paid Closed")]
    [InlineData("instant", null, "Opened Seen Paid Watched Earned Closed")]
    [InlineData("does not open", null, "Refused")]
    [InlineData("no fill", "NoFill", "")]
    [InlineData("offline", "Offline", "")]
    public void An_ad_ends_in_exactly_one_way_and_halts_the_game_until_then(string how, string? error, string moments)
    {
        Launch.Begin();
        Ads.Settings.ClosedEarly = how == "closed early";
        Ads.Settings.Instant = how == "instant";
        Ads.Settings.Opens = how != "does not open";
        Ads.Settings.Fills = how != "no fill";
        Device.IsOnline = how != "offline";
        var told = new List<string>();
        var clock = World.Place(new SceneObject()).Add<Clock>();

        Ad? ad = null;
        string? heard = null;
        // Without an ad the calls through ad? below do nothing, so told stays empty and only heard
        // says why.
        Ads.Load("coins", AdKind.Rewarded, (came, why) => (ad, heard) = (came, why));
        Pass(2);
        // Game time is already held at zero here, and the ad must run its course all the same.
        Time.Hold(clock, 0);
        ad?.Listener = moment => told.Add(moment.ToString());
        ad?.Show();
        var frames = clock.Frames;
        Pass(2);
        // An open ad stops the frames of components; an instant one is over by now, so the game
        // has moved on.
        if (told.Contains("Opened") && how != "instant")
            Assert.Equal(frames, clock.Frames);
        Pass(4);
        Hand.Press(Key.Escape);
        Pass(4);
        Assert.Equal(error, heard);
        Assert.Equal(moments, string.Join(' ', told));
        // Once shown or refused, an ad can't be shown again; the pattern also passes when there
        // was no ad.
        Assert.False(ad is { CanShow: true });
        Assert.True(clock.Frames > frames);
    }

    [Fact]
    public void Remote_values_arrive_later_and_the_file_overrides_the_defaults()
    {
        File.WriteAllText(Path.Combine(folder, "remote.txt"), "# mine\nOpenAd = 1,0 # on\n");
        var arrived = 0;
        RemoteValues.Arrived += () => throw new InvalidOperationException("a listener that fails doesn't keep the values from the others");
        RemoteValues.Arrived += () => arrived++;
        RemoteValues.Fetch();
        // Right after Fetch the default still counts, since the file's values arrive during a
        // later step.
        Assert.Equal("0,0", RemoteValues.Get("OpenAd", "0,0"));
        Pass(1);
        Assert.Equal(("1,0", "4", 1), (RemoteValues.Get("OpenAd", "0,0"), RemoteValues.Get("AdLoadWait", "4"), arrived));

        File.WriteAllText(Path.Combine(folder, "remote.txt"), "OpenAd = 1,1\n");
        Assert.Equal("1,1", Later("1,1"));
        // This change swaps in a finished file by renaming, which has to be noticed just like
        // writing in place.
        File.WriteAllText(Path.Combine(folder, "remote.txt~"), "OpenAd = 0,1\n");
        File.Move(Path.Combine(folder, "remote.txt~"), Path.Combine(folder, "remote.txt"), overwrite: true);
        Assert.Equal("0,1", Later("0,1"));

        static string Later(string expected)
        {
            // Waits for about two seconds at most, 100 rounds of 20 ms, and steps the game so that
            // a change can come through. The last value is returned either way, so a failure shows
            // it.
            for (var i = 0; i < 100 && RemoteValues.Get("OpenAd", "") != expected; i++)
            {
                Thread.Sleep(20);
                GameLoop.Step();
            }
            return RemoteValues.Get("OpenAd", "");
        }
    }

    [Theory]
    [InlineData("online = no", null)]
    [InlineData("window = 1600x900 # larger", null)]
    [InlineData("link.privacy = https://example.org/privacy", null)]
    [InlineData("online = maybe", "online wants yes or no, not \"maybe\"")]
    [InlineData("device.memory = much", "device.memory wants megabytes, not \"much\"")]
    [InlineData("ads.fils = no", "there is no setting \"ads.fils\"")]
    [InlineData("link.privacy = /bin/sh", "wants a web address")]
    [InlineData("window = 99999x720", "window wants")]
    [InlineData("ads.show-seconds = NaN", "wants seconds")]
    [InlineData("ads.show-seconds = Infinity", "wants seconds")]
    [InlineData("ads.load-seconds = 99999999999", "wants seconds")]
    public void The_settings_file_is_read_or_the_log_says_what_is_wrong_with_it(string line, string? problem)
    {
        // The tested line comes third, after a comment and an empty line, so the log has to count
        // those too.
        File.WriteAllText(Path.Combine(folder, Settings.FileName), $"# notes\n\n{line}\n");
        Settings.Read();
        if (problem == null)
            Assert.Empty(Log.Lines);
        else
            Assert.Contains(problem, Assert.Single(Log.Lines, l => l.Contains("line 3")));
    }

    [Theory]
    [InlineData("a full disk")]
    [InlineData("a folder in its place")]
    [InlineData("half a letter")]
    [InlineData("a full log that can't be put aside")]
    public void A_log_that_cant_be_written_stops_nothing(string trouble)
    {
        // The constructor's session has to let go of the log before the trouble can be put in its
        // place.
        Session.End();
        var log = Path.Combine(folder, "log.txt");
        File.Delete(log);
        if (trouble == "a full disk")
            File.CreateSymbolicLink(log, "/dev/full");
        if (trouble == "a folder in its place")
            Directory.CreateDirectory(log);
        if (trouble.StartsWith("a full log"))
        {
            // The log is nearly four million bytes long, and a folder takes the name under which
            // it would be put aside.
            File.WriteAllBytes(log, new byte[3_999_999]);
            Directory.CreateDirectory(Path.Combine(folder, "log.old.txt"));
        }
        Session.Begin([], [], folder);
        // Half of a surrogate pair can't be encoded as UTF-8; the line after it must still arrive.
        Log.Warn("half \uD83D of it");
        Log.Warn("and on");
        Session.End();
        Assert.Equal("warning: and on", Log.Lines[^1]);
    }

    [Theory]
    [InlineData(false, "warning: smoke,error: fire")]
    [InlineData(true, "tea is ready,warning: smoke,error: fire,she drinks")]
    public void The_log_keeps_what_went_wrong_and_for_a_developer_the_rest(bool isDeveloper, string kept)
    {
        // Written before KeepAll, yet a developer finds it in the file, so earlier lines must be
        // held until then.
        Log.Write("tea is ready");
        if (isDeveloper)
            Log.KeepAll();
        Log.Warn("smoke");
        Log.Error("fire");
        Log.Write("she drinks");
        Session.End();
        Assert.Equal(kept, string.Join(',', File.ReadAllLines(Path.Combine(folder, "log.txt")).Skip(1)));
    }

    [Fact]
    public void Nothing_in_the_folder_stays_open_after_the_end()
    {
        Session.Begin([], [], folder);
        EventLog.Write("design", "something");
        Session.End();
        // Opening without sharing throws while a stream of the session still has the file locked.
        Assert.All(Directory.GetFiles(folder), file => File.Open(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None).Dispose());
    }

    [Fact]
    public void The_first_start_writes_a_settings_file_that_changes_nothing()
    {
        Settings.Read();
        Assert.Contains("#online = yes", File.ReadAllText(Path.Combine(folder, Settings.FileName)));
        // The first call wrote the file; this one reads it and must find nothing to complain
        // about.
        Settings.Read();
        Assert.Empty(Log.Lines);
    }

    [Fact]
    public void The_privacy_question_is_asked_once_and_its_answer_kept()
    {
        (Consent.Settings.IsRequired, Consent.Settings.Answer) = (true, true);
        Consent.Update(_ => { });
        Pass(1);
        Assert.Equal(ConsentState.Required, Consent.State);
        Consent.ShowFormIfRequired(_ => { });
        Pass(1);
        Assert.Equal(ConsentState.Obtained, Consent.State);

        Session.End();
        Session.Begin([], [], folder);
        Consent.Settings.IsRequired = true;
        // No form is shown this time, so the answer has to come from the folder.
        Consent.Update(_ => { });
        Pass(1);
        Assert.Equal((ConsentState.Obtained, true), (Consent.State, Consent.IsGranted));
    }
}
