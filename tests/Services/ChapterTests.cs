/*
 * Plays the game's chapter downloads through a Pilot against a local TestServer, which xUnit
 * creates anew for each test case and disposes after it. Most tests start the game, set the
 * download speed, call LoadAssets on the handler and then check popups, preferences, kept files or
 * the log. Tests that use this server attach it with Serves, and again after a restart. Breaks
 * makes the server misbehave in a named way for the test of bad servers. The last two tests leave
 * the game out and speak to the server over plain sockets.
 */
using System.Net.Sockets;
using System.Text;
using Content.Services;
using static ItemName;

namespace Tests;

/// The game downloads its chapters from a server, and goes on whatever that server does.
public sealed class ChapterTests : IDisposable
{
    readonly TestServer server = new();
    readonly string path = TestServer.PathOf(TestServer.Plain);

    /// <summary>
    /// Looked up at each use, so a test that restarts the game doesn't go on with a handler taken
    /// before the restart.
    /// </summary>
    static DLCHandler Handler => DLCHandler.Instance!;
    /// <summary>
    /// The default of 0 stands for a chapter of which no copy has been recorded yet.
    /// </summary>
    int Version => Preferences.GetInt(path + "_update_version", 0);
    /// <summary>
    /// The star after the ending also catches names that go on after ".bundle", so a length of 0
    /// means that no leftover under such a name remains either. Tests that call Single on it also
    /// demand that there is exactly one.
    /// </summary>
    static string[] Kept => Directory.GetFiles(DataFolder.Path!, "*.bundle*", SearchOption.AllDirectories);

    public void Dispose() => server.Dispose();

    Pilot Starts() => server.Serves(Pilot.Starts("Menu")).Waits(seconds: 1);

    /// <summary>
    /// Returns only once the chapter can be used, so calls can be nested to load several chapters
    /// in one run, the innermost first.
    /// </summary>
    static Pilot Loads(Pilot pilot, int chapter)
    {
        Handler.LoadAssets(chapter);
        return pilot.WaitsUntil(() => Handler.IsCurrentChapterLoaded(chapter));
    }

    /// <summary>
    /// Derives the speed from the size of the plain file: for 400,000 bytes and 4 seconds it sets
    /// 100,000 bytes a second. The speed stays in force for later downloads, so a chapter of
    /// another size takes another time.
    /// </summary>
    static void Takes(float seconds) => Downloads.BytesPerSecond = TestServer.PlainFile.Length / seconds;

    [Fact, Film("chapter-level")]
    public void A_level_is_saved_downloaded_read_again_and_won()
    {
        var pilot = Starts();
        Takes(seconds: 8);
        Handler.LoadAssets(3);
        pilot.Sees("DOWNLOAD SUCCESSFUL!").Waits(0.5f).Presses("OK");
        Assert.Equal((1, 1), (Preferences.GetInt("Chap3", 0), Version));
        // The events must match as one string, so each quarter has to be reported once and in
        // order, with the success screen after completion.
        Assert.Equal(
            "DownloadingPopup:Show Chapter3:Downloadprogress:25Percent Chapter3:Downloadprogress:50Percent Chapter3:Downloadprogress:75Percent "
                + "Complete:Chapter3 DownloadingPopup:ShowSuccessScreen DownloadingPopup:OKTap",
            Reported.After("DLC:")
        );

        // Now he restarts the game, and plays the downloaded chapter offline.
        server.Serves(pilot.Restarts("Menu")).KnowsTheHelps();
        // Going offline before the level is chosen leaves only the copy on the disk to play from.
        Device.IsOnline = false;
        PreferenceManager.SetFunctionPerformed("HidingTutorialShown", 1);
        Pilot.Choose("Ep3Lvl5Moustache");
        pilot.Presses("Sneak in", within: 30).WatchesTheOpening();
        Assert.NotNull(World.WithName("Snowman(Clone)"));
        pilot.Takes(LIPSTICK).Uses(LIPSTICK, on: "Her portrait").WalksTo(1, 3.2, 19.6).Wins();
        Assert.Equal("LoadedFromCache:Chapter3 LoadedFromCache:Chapter3", Reported.After("DLC:"));
        // Nothing under these resource names may have been made, which shows that the level came
        // out of the downloaded bundle and not out of the game's own resources.
        Assert.DoesNotContain(Resources.Made.Keys, made => made.Contains("Levels") || made.StartsWith("Seasons/"));
    }

    [Fact, Film("chapter-films")]
    public void Two_chapters_of_one_run_each_build_their_own_level_and_one_plays_its_films()
    {
        // Chapter 3 is loaded first and 11 after it. The level of chapter 3 is then played, so the
        // later chapter must not have taken the place of the earlier one.
        var pilot = Loads(Loads(Starts(), 3), 11).Presses("OK");
        Pilot.Choose("Ep3Lvl5Moustache");
        pilot.Presses("Sneak in", within: 30);
        Assert.Equal("Ep3Lvl5Moustache(Clone)", GameManager.Instance!.levelSpawner.currentLevelObject!.Name);

        // Loses first and wins second within the same run, so the second round also shows that the
        // films can be played again.
        foreach (var wins in (bool[])[false, true])
        {
            Pilot.Choose("Ep1Lvl2Free");
            pilot.Presses("Sneak in", within: 30).Sees("Her password is safe").BeginsFilm().Watches(2, frames: 2).Waits(seconds: 6);
            if (wins)
                GameManager.Instance.mhud.ShowLevelWin();
            else
                GameManager.Instance.mhud.LevelFailed(0, LevelFailCase.PrankFailed);
            pilot.Sees(wins ? "Delivery for" : "Order cancelled").Watches(2.2f, frames: 3).Waits(seconds: 1);
            // The caption of either ending must have gone from the screen once its film is over.
            Assert.DoesNotContain(pilot.Reads, text => text.Contains("Delivery for") || text.Contains("Order cancelled"));
        }
    }

    [Fact]
    public void A_check_of_the_connection_ends_a_download_only_when_there_is_none()
    {
        var pilot = Starts();
        Takes(seconds: 4);
        Handler.LoadAssets(3);
        pilot.Waits(seconds: 1);
        // The first check runs while the device is online and must leave the download running; the
        // same call after going offline must end it.
        Handler.downloader.InternetChecker();
        Assert.NotNull(Handler.currentDownloadingChapter);
        Device.IsOnline = false;
        Handler.downloader.InternetChecker();
        // The connection is back before the retry, so the retry can succeed and just one failure
        // is reported.
        Device.IsOnline = true;
        pilot.Presses("Try again").Presses("OK");
        Assert.Equal("Chapter3:InternetNotAvailable", Reported.After("DLC:Fail:"));
    }

    [Fact, Film("chapter-hidden")]
    public void A_hidden_download_goes_on_while_he_looks_round_and_comes_back_with_the_news()
    {
        var pilot = Pilot.InTheMenu();
        ChapterLocks.Open(11, ChapterLocks.ByAds);
        pilot.OpensTheCareer().BeginsFilm();
        World.Find<LevelScreenUIHandler>()!.ScrollTo(11);
        // Single throws unless exactly one tile has number 11, so a missing or doubled tile fails
        // the test here.
        pilot.Waits(seconds: 1).Clicks(World.FindAll<EpisodeManager>().Single(tile => tile.epNum == 11).downloadBtn);
        // Slow enough to keep the download going while its window is hidden; the speed is raised a
        // thousandfold below to bring it to its end.
        Downloads.BytesPerSecond = 100_000;
        pilot.Waits(1).Shows().Presses("Play on while you wait").Waits(0.4f).Shows();
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("IS LOADING"));
        // With the window hidden, the back button must belong to the chapter selection again, and
        // it must do so once more after the success popup is closed.
        Assert.Equal(MenuStates.CHAPTER_SELECTION, BackButtonHandler.Instance!.currentState);
        Downloads.BytesPerSecond = 100_000_000;
        pilot.Sees("DOWNLOAD SUCCESSFUL!").Waits(0.5f).Shows().Presses("OK").Waits(0.5f);
        Assert.Equal(MenuStates.CHAPTER_SELECTION, BackButtonHandler.Instance.currentState);
    }

    [Theory]
    [InlineData("another chapter")]
    [InlineData("the closed window")]
    public void A_download_that_he_plays_on_during_comes_in_spite_of(string what)
    {
        var pilot = Starts();
        Takes(seconds: 30);
        Handler.LoadAssets(3);
        pilot.Waits(seconds: 1).Presses("Play on while you wait").Waits(seconds: 1);
        // Nobody asks for chapter 3 again after this restart, so the game has to take up the
        // unfinished download by itself.
        if (what == "the closed window")
            server.Serves(pilot.Restarts("Menu"));
        Downloads.BytesPerSecond = 100_000_000;
        // Chapter 11 is asked for while 3 is still on its way. Its success popup is closed first,
        // so that the news about chapter 3 can be seen after it.
        if (what == "another chapter")
            Loads(pilot, 11).Sees("DOWNLOAD SUCCESSFUL!").Waits(0.5f).Presses("OK");
        pilot.Sees("has arrived!", within: 20);
        Assert.True(Handler.IsCurrentChapterLoaded(3));
    }

    [Fact]
    public void A_chapter_that_an_update_can_no_longer_read_comes_again_without_a_connection()
    {
        var pilot = Loads(Pilot.InTheMenu(), 11);
        // Spoils the one kept copy while leaving its name in place, so the next start finds a file
        // that it can't read.
        File.WriteAllText(Kept.Single(), "written by an older version");
        pilot.Restarts("Menu");
        Device.IsOnline = false;
        // The wait inside Loads is the check: the test passes only if the chapter becomes usable
        // while the device is offline.
        Loads(pilot, 11);
    }

    [Fact, Film("chapter-download")]
    public void A_cancel_stops_everything_and_a_cut_offers_another_try()
    {
        var pilot = Starts().BeginsFilm();
        Takes(seconds: 4);
        Handler.LoadAssets(3);
        // One Escape brings up the question with "Stop", the second takes it back and the third
        // asks again. The 8 seconds at the end are twice what the whole download needs, so one
        // that went on behind the cancel would have finished and left a file.
        pilot
            .Waits(seconds: 1)
            .Presses(Key.Escape)
            .Waits(0.4f)
            .Presses(Key.Escape)
            .Presses(Key.Escape)
            .Waits(0.4f)
            .Presses("Stop")
            .Waits(seconds: 8);
        Assert.Equal((false, 0), (PreferenceManager.GetChapterDownloadedStatus(3), Kept.Length));

        Handler.LoadAssets(3);
        pilot.Watches(seconds: 2, frames: 2);
        // Cuts the connection about 2 seconds into a download of 4, so part of the file has
        // already come.
        Device.IsOnline = false;
        pilot.Sees("Downloading failed.").Waits(1).Shows().Waits(2).Presses("Try again").Sees("Internet not available");
        Device.IsOnline = true;
        var completed = 0;
        // Subscribed after the cancelled and the failed attempts, so the count of 1 belongs to the
        // last attempt alone.
        DLCHandler.onDownloadCompleteEvent += () => completed++;
        pilot.Presses("Try again").Waits(1).Shows().Presses("OK");
        Assert.Equal((1, 1), (completed, Kept.Length));
    }

    [Fact, Film("chapter-career")]
    public void A_chapter_of_the_career_is_downloaded_from_the_game_s_own_server()
    {
        var pilot = Pilot.InTheMenu();
        ChapterLocks.Open(11, ChapterLocks.ByAds);
        pilot.OpensTheCareer().BeginsFilm();
        var tab = World.FindAll<EpisodeManager>().Single(tile => tile.epNum == 11);
        World.Find<LevelScreenUIHandler>()!.ScrollTo(11);
        pilot
            .Waits(seconds: 1)
            .Clicks(tab.downloadBtn)
            .Watches(seconds: 2, frames: 1)
            .Sees("SUCCESSFUL")
            .Waits(0.5f)
            .Presses("OK")
            .Waits(0.5f)
            .Shows();
        // The button must disappear from the tile once the chapter is there, so that it can't be
        // asked for twice.
        Assert.Equal((true, false), (Handler.IsCurrentChapterLoaded(11), tab.downloadBtn.Active));
        Assert.StartsWith("http://127.0.0.1:", Preferences.GetText(TestServer.PathOf(TestServer.WithFilms) + "_link"));
    }

    [Fact]
    public void The_version_grows_only_when_a_newer_copy_has_come_whole()
    {
        var pilot = Loads(Starts(), 3);
        // The server still has the same copy, so this start must use the kept one: the version
        // stays at 1 and the log shows no progress.
        Loads(server.Serves(pilot.Restarts("Menu")), 3);
        Assert.Equal(1, Version);
        Assert.DoesNotContain(Log.Lines, line => line.StartsWith("Progress"));

        // Offers the very same bytes again. As the version reaches 2 further down, a newer copy
        // isn't recognised by its content.
        server.Offers(TestServer.Plain, TestServer.PlainFile);
        server.Serves(pilot.Restarts("Menu"));
        Takes(seconds: 4);
        Handler.LoadAssets(3);
        // Half of the 4 seconds pass before the connection goes. The chapter must still load, from
        // the old copy, and the version must stay at 1 because the new one hasn't come whole.
        pilot.Waits(seconds: 2);
        Device.IsOnline = false;
        pilot.WaitsUntil(() => Handler.IsCurrentChapterLoaded(3));
        Assert.Equal(1, Version);

        Loads(server.Serves(pilot.Restarts("Menu")), 3);
        Assert.Equal(2, Version);

        // A copy that was damaged on the player's disk is fetched again.
        File.WriteAllText(Kept.Single(), "crumbs");
        Loads(server.Serves(pilot.Restarts("Menu")), 3);
        Assert.Equal(TestServer.PlainFile, File.ReadAllBytes(Kept.Single()));
    }

    /// <summary>
    /// The announced length is independent of what is sent after it, so a caller can promise a
    /// whole file and send 1000 bytes.
    /// </summary>
    static string Head(long length) =>
        $"HTTP/1.1 200 OK\r\nLast-Modified: Wed, 01 Jan 2031 00:00:00 GMT\r\nConnection: close\r\nContent-Length: {length}\r\n\r\n";

    /// <summary>Returns the file with one text replaced by another of the same length, and with a checksum that fits.</summary>
    static byte[] Forged(string text, string other)
    {
        // ToArray returns a copy that can be edited freely. Only the first occurrence is replaced,
        // and if the text isn't found, IndexOf gives -1 and CopyTo throws, so a forgery can't
        // silently leave the file unchanged.
        var plain = ((MemoryStream)PackedFile.Unpack(TestServer.PlainFile, int.MaxValue).BaseStream).ToArray();
        Encoding.UTF8.GetBytes(other).CopyTo(plain, plain.AsSpan().IndexOf(Encoding.UTF8.GetBytes(text)));
        return PackedFile.Pack(to => to.Write(plain));
    }

    /// <summary>
    /// Works in two stages: the first switch chooses the bytes to offer, the second disturbs the
    /// server itself. A case that is about the content matches nothing in the second switch, and
    /// one that is about the server offers the good file in the first.
    /// </summary>
    void Breaks(string how)
    {
        var file = TestServer.PlainFile;
        // Both silent cases get a short patience, so the test needn't wait long for the game to
        // give up. The others get 20 seconds, so that they fail for their own reason.
        Downloads.Patience = how.Contains("silent") ? 0.3f : 20;
        // The truncated file is offered as if it were complete, so its length agrees with what the
        // server announces and only the checksum can tell. The altered one keeps its length and
        // has all bits of byte 500 inverted.
        server.Offers(
            TestServer.Plain,
            how switch
            {
                "truncated" => file[..^100],
                "altered" => [.. file[..500], (byte)~file[500], .. file[501..]],
                "unknown type" => Forged("\tLevelData", "\tLevelBomb"),
                "forged" => ChapterFiles.Pack(("Ep3Lvl5Moustache", new SceneObject().Add<MainMenu>().Object)),
                _ => file,
            }
        );
        switch (how)
        {
            case "absent":
                Server.Named = new("127.0.0.1", 1);
                break;
            // Offers has just put the file there, so it has to be deleted after that call.
            case "no such file":
                File.Delete(Path.Combine(server.Store, path));
                break;
            case "silent":
                server.Impostor("", [], hangsUp: false);
                break;
            case "rubbish":
                server.Impostor("Who is there?\r\n\r\n", [1, 2, 3], hangsUp: true);
                break;
            // Both promise the full length and send 1000 bytes. One then closes the connection,
            // while the other holds it open, so only the patience can end the wait.
            case "cut off" or "silent half-way":
                server.Impostor(Head(file.Length), file[..1000], hangsUp: how == "cut off");
                break;
            case "huge":
                server.Impostor(Head(50_000_000_000), file, hangsUp: true);
                break;
        }
    }

    [Theory]
    [InlineData("absent", "refused")]
    [InlineData("no such file", "404")]
    [InlineData("silent", "silent")]
    [InlineData("rubbish", "invalid status line")]
    [InlineData("cut off", "ended prematurely")]
    [InlineData("silent half-way", "silent")]
    [InlineData("huge", "too large")]
    [InlineData("truncated", "checksum")]
    [InlineData("altered", "checksum")]
    [InlineData("unknown type", "no type \"LevelBomb\"")]
    [InlineData("forged", "MainMenu")]
    public void A_bad_server_ends_in_the_failed_popup_and_an_old_copy_still_plays(string how, string reason)
    {
        var pilot = Starts();
        Breaks(how);
        Handler.LoadAssets(3);
        // Decides which popup text is due: content that can't be used, including an absurd length,
        // counts as damage, and the rest is put down to the connection. The log must name the
        // exact reason in either case.
        var isDamaged = how is "truncated" or "altered" or "forged" or "huge" || how.StartsWith("unknown");
        pilot.Sees("She dropped it!").Sees(isDamaged ? "This chapter is damaged" : "Is the connection all right?").Presses(Key.Escape);
        Assert.Contains(Log.Lines, line => line.Contains("can't be downloaded") && line.Contains(reason));
        // A failed first download must leave nothing behind: no loaded chapter, no version and no
        // file.
        Assert.Equal((false, 0, 0), (Handler.IsCurrentChapterLoaded(3), Version, Kept.Length));

        server.Offers(TestServer.Plain, TestServer.PlainFile);
        // Breaks may have lowered the patience to 0.3 seconds, which must not disturb the good
        // download that follows.
        Downloads.Patience = 20;
        Loads(server.Serves(pilot), 3);
        server.Serves(pilot.Restarts("Menu"));
        // Comes after Serves, because serving the pilot is part of what leads the game back to the
        // good server. The chapter must now load from the kept copy, with version and bytes
        // unchanged.
        Breaks(how);
        Loads(pilot, 3);
        Assert.Equal(1, Version);
        Assert.Equal(TestServer.PlainFile, File.ReadAllBytes(Kept.Single()));
    }

    [Fact]
    public void A_server_is_not_silent_because_the_game_stood_still_in_a_minimised_window()
    {
        var pilot = Starts();
        Downloads.IsInStep = false;
        Downloads.Patience = 0.5f;
        Handler.LoadAssets(3);
        // Each of the first six steps sleeps 0.6 seconds, longer than the patience of 0.5, though
        // the server has answered meanwhile. The loop ends when no download is under way, however
        // it ended, so the assertion after it has to tell whether the chapter came.
        for (var step = 0; Handler.currentDownloadingChapter != null; step++)
        {
            // The game stands still during the first steps, in which it asks for the file and gets the beginning of it.
            Thread.Sleep(step < 6 ? 600 : 5);
            pilot.Waits(Time.RealDelta);
        }
        Assert.True(Handler.IsCurrentChapterLoaded(3));
    }

    [Fact]
    public void A_full_disk_is_not_blamed_on_the_connection()
    {
        server.Offers(TestServer.Plain, TestServer.PlainFile);
        var pilot = server.Serves(Starts());
        // There is a file where the folder for the chapters should be, so no copy can be written.
        File.WriteAllText(Path.Combine(DataFolder.Path!, "chapters"), "");
        Handler.LoadAssets(3);
        pilot.Sees("there's no room for it on your disk");
    }

    [Fact]
    public void Where_the_program_may_not_write_its_chapters_still_come()
    {
        var pilot = Pilot.InTheMenu();
        // A file with the name of the parent folder keeps the store from being created. The
        // chapter must be loaded and reported as a success all the same.
        File.WriteAllText(DataFolder.File("program"), "in the folder's way");
        Downloads.Store = DataFolder.File("program", "chapters");
        Loads(pilot, 11).Sees("DOWNLOAD SUCCESSFUL!");
    }

    [Fact]
    public void A_disk_that_takes_nothing_is_a_failure()
    {
        var pilot = Starts();
        File.WriteAllText(DataFolder.File("chapters"), "in the folder's way");
        Handler.LoadAssets(3);
        pilot.Sees("She dropped it!");
        // A chapter that couldn't be stored must not be marked as downloaded.
        Assert.False(PreferenceManager.GetChapterDownloadedStatus(3));
    }

    [Theory]
    [InlineData("gives up")]
    [InlineData("cancels")]
    [InlineData("finds no level")]
    public void The_loading_screen_never_waits_for_a_chapter_that_will_not_come(string how)
    {
        var pilot = Starts();
        Device.IsOnline = how != "gives up";
        // The case that cancels needs 30 seconds of download, so that it is still running when
        // Escape is pressed.
        Takes(seconds: how == "cancels" ? 30 : 1);
        // The bundle is valid and has an entry of the right name, but the entry is an empty
        // object. The download therefore succeeds and the failure shows only when the level is to
        // be built.
        if (how == "finds no level")
            server.Offers(TestServer.Plain, ChapterFiles.Pack(("Ep3Lvl5Moustache", new SceneObject())));
        Pilot.Choose("Ep3Lvl5Moustache");
        if (how == "gives up")
            pilot.Sees("She dropped it!").Presses(Key.Escape);
        else if (how == "cancels")
            pilot.Sees("IS LOADING").Presses(Key.Escape).Presses("Stop");
        else
            pilot.Sees("This level is missing", within: 30);
        pilot.WaitsUntil(() => SceneNames.IntermediateToMenu.IsActive(), within: 1);
        Assert.Null(World.Find<Gloomhall_5.LoadingScreen>());
    }

    [Theory]
    [InlineData("a thing that switches itself on and off")]
    [InlineData("each thing switches the next one on and off twice")]
    [InlineData("a level that copies itself")]
    [InlineData("a thing that leaves two copies of itself in every frame")]
    public void What_has_no_end_in_a_level_is_stopped_and_he_can_leave(string without)
    {
        // Stopping such a level may log many errors, which would otherwise count against the test.
        var pilot = Starts().Expects(errors: 10_000);
        // Works on a copy, so that the spoiled level doesn't stay behind in the shared resource.
        var level = Resources.Get<SceneObject>("Levels/Ep3Lvl5Moustache")!.Copy();
        var last = Below(level);
        switch (without)
        {
            case "a thing that switches itself on and off":
                // Switching on switches it off, and switching off switches it on again, so each
                // call starts the next.
                last.Add(new EnableDisableInvoke { onEnable = new(Call.Switch(last, false)), onDisable = new(Call.Switch(last, true)) });
                break;
            case "each thing switches the next one on and off twice":
                // Each thing doubles the work of the one before: the first switches its neighbour
                // on twice, the second causes 4 such switches, and 40 of them cause 2 to the power
                // of 40, about a million million. It would end in theory only. All but the last
                // start inactive, so that being switched on is a real change.
                for (var i = 0; i < 40; i++)
                {
                    var next = Below(level);
                    var (on, off) = (Call.Switch(last, true), Call.Switch(last, false));
                    next.Add(new EnableDisableInvoke { onEnable = new(on, off, on, off) });
                    last.Active = false;
                    last = next;
                }
                break;
            case "a level that copies itself":
                // The level contains the spawner of itself, so each copy brings along another
                // spawner.
                last.Add(new SpawnObjectOnEnable { objectToSpawn = level, respawnEveryTime = true });
                break;
            default:
                // Switching the thing on enables two copiers without delay, and each makes another
                // copy of the thing, which does the same: 1, 2, 4, 8 and so on.
                SceneObject[] copiers = [Below(level), Below(level)];
                foreach (var copier in copiers)
                {
                    copier.Add(new SpawnObjectOnEnable { objectToSpawn = last, respawnEveryTime = true });
                    copier.Active = false;
                }
                last.Add(new EnableDisableObject { objectsToEnableOnEnable = copiers, objectsEnableTimeOnEnable = [0, 0] });
                break;
        }
        // Packed only now, because the bundle must contain the changes made above.
        server.Offers(TestServer.Plain, ChapterFiles.Pack(("Ep3Lvl5Moustache", level)));
        Pilot.Choose("Ep3Lvl5Moustache");
        pilot.Presses("Sneak in", within: 30).Waits(seconds: 10);
        Assert.Contains(Log.Lines, line => line.Contains("without end"));
        pilot.PressesOnUntil(() => SceneNames.LevelSelectionScreen.IsActive(), ["Home", "Leave", "Yes"]);

        static SceneObject Below(SceneObject parent)
        {
            var thing = new SceneObject("Thing");
            thing.SetParent(parent);
            return thing;
        }
    }

    [Fact]
    public void A_client_that_announces_more_than_it_sends_keeps_nobody_waiting()
    {
        // ToList makes the 20 connections at once, since Select alone would open none. They stay
        // open until the last client has its answer; if they held up the server for 4 seconds, the
        // read would time out and throw.
        var idle = Enumerable.Range(0, 20).Select(_ => Asks("Content-Length: 1000\r\n")).ToList();
        using var client = Asks("");
        client.ReceiveTimeout = 4000;
        Assert.StartsWith("HTTP/1.1 200", new StreamReader(client.GetStream()).ReadLine());
        idle.ForEach(each => each.Dispose());

        // The extra header goes before the blank line that ends the request; an empty text adds
        // nothing. The caller owns the returned client and has to dispose it.
        TcpClient Asks(string more)
        {
            var client = new TcpClient(server.Address.Host, server.Address.Port);
            client
                .GetStream()
                .Write(
                    Encoding.ASCII.GetBytes(
                        $"HEAD /chapters/{path} HTTP/1.1\r\nHost: {server.Address.Host}:{server.Address.Port}\r\n{more}\r\n"
                    )
                );
            return client;
        }
    }

    /// <summary>
    /// The cases try plain and percent-encoded ways out of the store, where %2F is a slash and %5C
    /// a backslash. {0} is filled with the full path of the secret file.
    /// </summary>
    [Theory]
    [InlineData("GET /chapters/Android/1/Chapter3ANDROID.bundle", 200)]
    [InlineData("GET /chapters/../secret.bundle", 404)]
    [InlineData("GET /chapters/..%2Fsecret.bundle", 404)]
    [InlineData("GET /chapters/%2E%2E%5Csecret.bundle", 404)]
    [InlineData("GET /chapters/{0}", 404)]
    [InlineData("GET /chapters/a%00.bundle", 404)]
    [InlineData("GET /chapters/link.bundle", 404)]
    [InlineData("GET /chapters/notes.txt", 404)]
    [InlineData("DELETE /chapters/Android/1/Chapter3ANDROID.bundle", 405)]
    public void The_server_hands_out_nothing_but_the_bundles_of_its_store(string request, int status)
    {
        // The forbidden files really exist, one beside the store, one inside it with another
        // ending, and a link that leads out. A 404 for these is thus a refusal and not just a
        // missing file.
        var secret = Path.GetFullPath(Path.Combine(server.Store, "../secret.bundle"));
        File.WriteAllText(secret, "secret");
        File.WriteAllText(Path.Combine(server.Store, "notes.txt"), "secret");
        File.CreateSymbolicLink(Path.Combine(server.Store, "link.bundle"), secret);

        using var client = new TcpClient(server.Address.Host, server.Address.Port);
        // Written to the socket by hand, because an HTTP client would tidy up "../" before sending
        // it.
        client
            .GetStream()
            .Write(Encoding.ASCII.GetBytes($"{string.Format(request, secret)} HTTP/1.1\r\nHost: 127.0.0.1:{server.Address.Port}\r\n\r\n"));
        Assert.StartsWith($"HTTP/1.1 {status}", new StreamReader(client.GetStream()).ReadLine());
    }
}
