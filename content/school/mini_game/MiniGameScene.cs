/*
 * Builds the scene of the mini game by filling the fields of one shared hub object, which the
 * game's components then read. Build takes the shared school, creates the level's spawn points and
 * the teacher's round, and passes room, hub and level on to one helper for each concern: teacher,
 * player, screens, desk offers, cutaways and the boss fight. The order matters where a helper
 * reads what an earlier step made: Teacher needs the finished level, and the boss setup reuses the
 * start positions it has just stored in the hub. Start and Round are the small builders that the
 * normal game and the boss fight share.
 */
using badStundent;
using Content.Gags;
using static badStundent.Enemy_States;
using static Content.School.Places;
using static Content.School.Words;
using Hub = badStundent.GameManager;

namespace Content.School;

/// <summary>The mini game: the classroom with its door locked, a tray full of things, and her temper.</summary>
static class MiniGameScene
{
    [Scene(ConstantDivadizediGame.miniGamemode)]
    static IEnumerable<SceneObject> Build()
    {
        var (roots, hub, ui) = SchoolScene.Shared();
        var room = hub.envSpawnParent!;
        Devices.LockedDoors(room, On(-4, 0, 1.75));
        // The same LevelData goes to the level manager and into the local variable, so Teacher
        // below works with exactly the spawn point and round that the manager knows.
        var level = hub.Get<LevelManager>()!.currentLevel = room.Add(
            new badStundent.LevelData
            {
                playerSpawnPoint = Start(room, On(-7.4, 0, 5.05, West)),
                teacherSpawnPoint = room.Part("Her start", On(-10.9, 0, 5.67, East)),
                teacherRound = Round(
                    room,
                    7,
                    (On(-11.2, 0, 5, West), Task3),
                    (On(-10.2, 0, 3.2, East), Task2),
                    (On(-10, 0, 6.2, East), Task1),
                    (On(-7.7, 0, 8.6, South), Task4),
                    (On(-6.4, 0, 2.7, North), Task7)
                ),
            }
        );
        Teacher(hub.teacherAiLocomotion, level);
        Player(hub);
        // Each row of the tray is stocked in the room before the screens are built, because every
        // tile needs its finished item. MiniGameScreens has 16 slot keys, so a seventeenth row
        // would make it fail with an index out of range.
        MiniGameScreens.Add(ui, hub, [.. Arsenal.Tray.Select(row => Arsenal.Stock(room, row))]);
        Desks(hub, room.Part("Desks' offers"));
        Cutaways(hub, room);
        Boss(hub, room);
        hub.genericKidsPrefab = Template("School/SeatedKids");
        hub.puddle = room.Thing(Looks.Puddle).Hidden().With(new DisableMeWithDelay { delayBeforeDisable = 8 });
        hub.Object.Add<MiniGameStarter>();
        return roots;
    }

    /// <summary>
    /// Moves her to the level's spawn point and gives her its round, so both must be set in the
    /// level before this runs.
    /// </summary>
    static void Teacher(AiLocomotion she, badStundent.LevelData level)
    {
        she.isMiniGame = true;
        she.Object.MoveTo(level.teacherSpawnPoint.Position, level.teacherSpawnPoint.Rotation);
        she.tutorialPos = level.teacherSpawnPoint;
        she.classroomMiniGameWayPoints = level.teacherRound;
        // The shift turns the layer's number into a mask with that one bit set. Classmate.Standing
        // puts its roots on the same layer, so the two places must agree.
        she.Object.Add(new AIConeDetection { targetLayer = 1 << Crowd });
        she.gloveStick = she.Object.Thing(Arsenal.Glove).Hidden().With(new SlappingGlove());
        var clips = she.teacherAnimHandler;
        clips.throwPoint = she.Object.Part("Throw point", new(0.2f, 1.6f, 0.4f));
        // The two lists run in parallel: the look at index i in her hand belongs to the template
        // "School/Hurled" followed by i. A new look in Arsenal.Hers therefore needs a template
        // with the next number, and reordering the looks means renumbering the templates.
        clips.inHandThrowableObjects = [.. Arsenal.Hers.Select(look => she.dameVorlaRightHand.Thing(look).Hidden())];
        clips.throwableObjects = [.. Arsenal.Hers.Select((_, i) => Template($"School/Hurled{i}"))];
    }

    static void Player(Hub hub)
    {
        var hand = hub.player.Get<ThrowObject>()!;
        hand.nerfGunBullet = Template("School/Dart");
        hand.electricGunBullet = Template("School/Spark");
        hand.shrinkGunBullet = Template("School/Shrinker");
        hand.electricGunShootVfx = hand.throwPoint.Comic(Gags.Trace.Sparks, new(0, 0, 0.35f), size: 0.8f, color: "8FE8FF");
        hub.playerCam.Get<CameraRotationChecker>()!.Enabled = false;
        hub.player.Add(new MiniGameObjectPicker { lineRenderer = SchoolPlayer.AimsWithALine(hub.player) });
    }

    static void Desks(Hub hub, SceneObject offers)
    {
        // The desk indices count from zero. Desks 3 and 5 are among those where the seated class
        // may sit, since that group skips only the indices that leave 1 when divided by 3.
        var desks = offers.Add(
            new DeskManagerMiniGame
            {
                deskPositionOne = Shown(Places.Desks[3]),
                deskPositionTwo = Shown(Places.Desks[5]),
                itemsForRad = [.. Arsenal.OnDesks.Select(row => Arsenal.Stock(offers, row))],
            }
        );
        // These things are offered when the player looks at them, not when he touches them, so nobody walks into an ad.
        desks.itemsForRad.ForEach(item => item.Get<Collider>()!.Enabled = false);
        hub.goneInBossMode.Add(offers);

        // Makes a place at desk height above the given spot and switches its twinkle on at once,
        // so the player can see where an offer lies.
        SceneObject Shown(Spot desk)
        {
            var place = offers.Part("Offer", desk.Up(DeskHeight));
            place.Twinkling(size: 0.8f).Active = true;
            return place;
        }
    }

    static void Cutaways(Hub hub, SceneObject room)
    {
        var dummy = hub.dummyTeacher = SchoolTeacher.Figure().Under(room).Hidden();
        dummy.Tag = InSchool.TeacherBodyTag;
        dummy.Add(new Foley { source = dummy.Voice() });
        var cutaways = hub.kidCutsceneManager = hub.Object.Add(
            new KIdCutsceneThrowManager { dummyDameVorla = dummy, kidCinematics = SchoolFilms.LessonFilms.All(dummy) }
        );
        foreach (var film in cutaways.kidCinematics)
            film.Under(room);
    }

    static void Boss(Hub hub, SceneObject room)
    {
        hub.playerSpawnPositionBossMode = Start(room, On(-4.1, 0, 5.05, West));
        hub.teacherSpawnPositionBossMode = room.Part("Where she bursts", On(-10.6, 0, 5.5, East));
        // She gets 2 seconds for each stop here, against 7 in the normal round, and the round has
        // four stops instead of five.
        hub.teacherAiLocomotion.classroomMiniGameBossModeWayPoints = Round(
            room,
            2,
            (On(-10.4, 0, 3.2, East), Task1),
            (On(-10, 0, 6.2, East), Task7),
            (On(-7.7, 0, 8.6, South), Task1),
            (On(-7.6, 0, 2.8, North), Task1)
        );
        // The second point has the same x and z as the place where she bursts, 1.45 above the
        // floor. If that place moves, move this point with it.
        var opening = hub.teacherStartBossModeCutscene = room.Shot(
                "She bursts",
                new(-8.3f, 1.05f, 5),
                new(-10.6f, 1.45f, 5.5f),
                order: 3,
                fieldOfView: 50
            )
            .Hidden();
        opening.Add<Cinema>();
        Sheets.Sheet("News", SheetLayer.Markers).Under(opening).Heading("Now she throws back!", 110, 0, -350, 1600, 150).Object.Add<Pops>();

        // Reads the two positions back from the hub, so it has to come after the lines that store
        // them.
        hub.Object.Add(
            new DestroyedClassroomSetup
            {
                playerSpawnPosition = hub.playerSpawnPositionBossMode,
                teacherSpawnPosition = hub.teacherSpawnPositionBossMode,
            }
        );

        hub.bossBeatenFilm = Template("School/Films/BossBeaten");
        hub.bossWinsFilm = Template("School/Films/BossWins");
        hub.slapFilm = Template("School/Films/TooClose");

        // Everything that belongs only to the boss fight hangs under this one hidden object: the
        // litter, the supply points and their stock. Showing it brings them all out together.
        var chaos = room.Part("Chaos").Hidden();
        // Scatters 26 things without a random generator, so the litter lies the same way every
        // time. The fraction of i * 0.618 spreads x between -11.2 and -3.2, while z climbs evenly
        // from 2.4 to about 8.55. For i = 1 that gives x = -6.26, z = 2.65 and a turn of 67
        // degrees. Books, paper balls and ink blots take turns, and i / 3 moves on to the next ink
        // after each set of three.
        for (var i = 0; i < 26; i++)
            chaos.Thing(
                i % 3 == 0 ? Looks.OpenBook
                    : i % 3 == 1 ? Looks.PaperBall
                    : Looks.Inks[i / 3 % Looks.Inks.Length],
                new(i * 0.618f % 1 * 8 - 11.2f, 0.006f, 2.4f + i / 26f * 6.4f),
                new(0, i * 67, 0)
            );
        // ToList matters here: the points are used twice below, and a lazy query would create a
        // second set of parts for the arrows, so the arrows would no longer hang over the real
        // supply points.
        var points = new Spot[] { On(-3.2, 0, 3.2), On(-3.5, 0, 8.3), On(-5.6, 0, 2.7), On(-3.6, 0, 6.4) }
            .Select(at => chaos.Part("Supply", at))
            .ToList();
        hub.Object.Add(
            new KidThrowManager
            {
                bossModeKidsObject = chaos,
                bossModeItemSpawner = chaos.Add(
                    new BossModeItemSpawner
                    {
                        itemSpawnPoints = points,
                        itemSpawnPointsArrow =
                        [
                            .. points.Select(point => Effects.Arrow(110).Under(point.Part("Above", new(0, 0.7f, 0))).Hidden()),
                        ],
                        itemToSpawn = [.. Arsenal.ForTheBoss.Select(row => Arsenal.Stock(chaos, row))],
                    }
                ),
            }
        );
    }

    /// <summary>
    /// Places a start for the player and tilts it by the usual downward look. The tilt is added to
    /// the angles that the spot already gave, so the direction he faces is kept.
    /// </summary>
    static SceneObject Start(SceneObject room, Spot at)
    {
        var start = room.Part("Player's start", at);
        start.LocalAngles += new Vector3(Timetable.LooksDown, 0, 0);
        return start;
    }

    /// <summary>
    /// Hangs the stops under a new part in the order in which the caller lists them, all with the
    /// same number of seconds, and returns that part as the whole round.
    /// </summary>
    static SceneObject Round(SceneObject room, float seconds, params (Spot At, badStundent.Enemy_States Task)[] stops)
    {
        var round = room.Part("Her round");
        foreach (var (at, task) in stops)
            round.Duty(at, task, seconds);
        return round;
    }
}
