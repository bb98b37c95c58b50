/*
 * Turns one table of her tasks into two things that have to agree. Build makes a catalogue with a
 * TaskMeta for each row and hands it to a TaskManager; it holds the task's name and its neighbours
 * in a chain. Templates offers a function for each row, and that function builds the spot she
 * walks to, with its trigger and the Task that carries it out. Both read name, place and scripted
 * flag from the same row, so a change to the table reaches both.
 */
using Content.Gags;
using Content.HouseParts;
using static Content.Gags.GagWords;
using static Enemy_States;
using static TaskName;
using Does = Enemy_States;

namespace Content.Teacher;

/// <summary>
/// What she does all day, and where. Each row becomes a template "Tasks/NAME". Her catalogue lists the tasks that she can choose herself.
/// </summary>
static class HerDay
{
    /// <param name="Place">Where she stands, and which way she faces.</param>
    /// <param name="Stays">How many seconds she stays.</param>
    sealed record Chore(TaskName Name, Spot Place, float Stays, Enemy_States Action)
    {
        /// <summary>True if she does this only when a level's script sends her.</summary>
        public bool IsScripted { get; init; }

        /// <summary>
        /// Each link of a chain is written twice, once from either end:
        /// GrabNewsPaperFromGroundLevel names PlaceNewsPaperOnTableLevel in Then, and that row
        /// names it back in After. Change both rows together. None means that there is no neighbour
        /// on that side.
        /// </summary>
        public TaskName After { get; init; } = None;
        public TaskName Then { get; init; } = None;
        /// <summary>
        /// Null leaves the Task's lists of objects untouched. Otherwise the thing appears 0.4
        /// seconds after she arrives, and goes shortly before she is done.
        /// </summary>
        public EnemyHoldingItems? Holds { get; init; }
        public Enemy_Face_States Face { get; init; }
        public string? Says { get; init; }

        /// <summary>The camera's direction from her in degrees, its height, and its distance.</summary>
        public (float Yaw, float Height, float Away) Shot { get; init; } = (205, 1.55f, 2.1f);

        /// <summary>A film that plays during the task: it dresses her, and shows what goes on around her.</summary>
        public Func<Reel>? Scene { get; init; }
    }

    const float Ground = 0,
        Upstairs = 3.2f,
        Cellar = -3.2f;

    /// <summary>In front of a seat, ready to sit down on it.</summary>
    static Spot OnSeat(string seat) => On(seat).Seat;

    /// <summary>In front of a piece of furniture, facing it.</summary>
    static Spot Before(string piece, double metres = 0.6) => On(piece).Before(metres);

    // Values for `Shot`. If she faces a wall, the camera is on the side where the room is open.
    static readonly (float, float, float) low = (200, 1.15f, 1.9f),
        wide = (215, 1.8f, 2.9f),
        right = (280, 1.75f, 2.3f),
        left = (80, 1.75f, 2.3f),
        lowRight = (280, 1.4f, 2),
        lowLeft = (80, 1.4f, 2);

    /// <summary>
    /// The camera presets must stay above this table. Static fields get their values in the order
    /// of the text, so a preset declared further down would still be (0, 0, 0) when a row copies
    /// it. Bath is only stored here, and runs when its template is built. Cooking and SmellMeal are
    /// written with their enum in front because both enums have a member of that name, and the bare
    /// word would be ambiguous.
    /// </summary>
    static readonly Chore[] chores =
    [
        // -- things that she does when she feels like it
        new(yawn, On(7, Ground, 19.5f, 180), 4, Yawn) { Shot = (155, 1.55f, 2.1f), Says = "vorla_yawn" },
        new(HappyToWatchTv, OnSeat("living/armchair"), 45, HappyToWatchTV)
        {
            Shot = low,
            Face = Enemy_Face_States.HappyFace,
            Says = "vorla_laugh",
        },
        new(SitOnSofa1, OnSeat("living/sofa"), 35, Sit) { Shot = low, Says = "vorla_hum_1" },
        new(SitAndReadBook1, OnSeat("bedroom/armchair"), 45, SitAndReadBook)
        {
            Shot = low,
            Holds = EnemyHoldingItems.OpenBook,
            Says = "vorla_mutter",
        },
        new(SitInFrontOfFire, OnSeat("study/armchair"), 40, Sit) { Shot = low, Says = "vorla_hum_2" },
        new(SitAndUseLaptop1, OnSeat("study/deskchair"), 50, SitAndUseLaptop) { Shot = (225, 1.6f, 2.2f), Says = "vorla_mutter" },
        new(TaskName.Cooking, Before("kitchen/stove"), 40, Does.Cooking)
        {
            Shot = right,
            Holds = EnemyHoldingItems.Spoon,
            Says = "vorla_hum_3",
        },
        new(SitDrinkTeaAndPlaceCup1, OnSeat("dining/herchair"), 40, SitDrinkTeaAndPlaceCup)
        {
            Shot = lowRight,
            Holds = EnemyHoldingItems.CupInHand,
            Says = "vorla_yum",
        },
        new(SitAndReadNewspaper5, OnSeat("dining/chair6"), 35, SitAndReadNewspaper)
        {
            Shot = lowLeft,
            Holds = EnemyHoldingItems.newsPaper,
            Says = "vorla_hm",
        },
        new(WatchPortrait1, Before("hall/portrait", 1.1), 8, WatchPortrait) { Shot = right, Says = "vorla_hm" },
        new(StandAndCheckHerNails1, On(4, Ground, 29, 0), 20, SeeingNails) { Says = "vorla_hum_1" },
        new(CallingOnCellPhone, On(7, Upstairs, 23, 0), 20, Does.CallBoyFriend)
        {
            Holds = EnemyHoldingItems.CellPhone,
            Says = "vorla_phone",
        },
        new(LookIntoMirror1, Before("bathroom/washbasin"), 20, LookIntoMirror) { Shot = right, Says = "vorla_talk" },
        new(BrushHair1, Before("bedroom/vanity", 0.95), 30, BrushHair)
        {
            Shot = right,
            Holds = EnemyHoldingItems.HairBrush,
            Says = "vorla_hum_2",
        },
        new(MakeUp1, Before("dressingroom/makeuptable", 1.05), 35, MakeUp)
        {
            Shot = left,
            Holds = EnemyHoldingItems.MakeUpStick,
            Says = "vorla_hum_3",
        },
        new(DoExercise1, On(12, Upstairs, 14, 90), 35, Excercise) { Shot = (160, 1.7f, 2.5f) },
        new(RelaxingOnPoolChair1, On(7, Ground, 1.5f, 180), 50, RelaxOnPoolChair) { Shot = wide, Says = "vorla_hum_1" },
        // -- things that she does only when a level's script sends her
        new(TaskName.SmellMeal, Before("kitchen/pot", 0.7), 6, Does.SmellMeal)
        {
            Shot = right,
            IsScripted = true,
            Face = Enemy_Face_States.HappyFace,
            Says = "vorla_yum",
        },
        new(SitAndSleepOnChair1, OnSeat("bedroom/armchair"), 600, SitAndSleep)
        {
            IsScripted = true,
            Shot = low,
            Face = Enemy_Face_States.Sleep,
            Holds = EnemyHoldingItems.SnoringParticles,
        },
        new(SitAndSleepOnChair2, OnSeat("study/armchair"), 600, SitAndSleep)
        {
            IsScripted = true,
            Shot = low,
            Face = Enemy_Face_States.Sleep,
            Holds = EnemyHoldingItems.SnoringParticles,
        },
        new(IdleForPinLevel, OnSeat("living/sofa"), 10, SitOnPinReaction) { IsScripted = true, Shot = (205, 2, 3.3f) },
        new(IdleForCatLevel, On(7, Ground, 20, 180), 6, Idle) { IsScripted = true },
        new(DustingForCatLevel, Before("living/sideboard"), 15, Dusting)
        {
            Shot = right,
            IsScripted = true,
            Holds = EnemyHoldingItems.DustingCloth,
            Says = "vorla_hum_2",
        },
        new(IdleForRatLevel, On(4, Cellar, 11, 0), 600, Work) { IsScripted = true, Shot = (150, 1.6f, 2.2f) },
        new(StandAndCheckHerNails2, On(20, Ground, 21, 180), 25, SeeingNails) { IsScripted = true },
        new(StandAndCheckHerNails3, On(3, Ground, 28, 0), 600, SeeingNails) { IsScripted = true },
        new(StandAndCheckHerNails4, On(4, Cellar, 13, 0), 40, SeeingNails) { IsScripted = true },
        new(WatchingModelCompetitionOnTV, OnSeat("living/armchair"), 600, HappyToWatchTV)
        {
            IsScripted = true,
            Shot = low,
            Face = Enemy_Face_States.HappyFace,
        },
        new(BrushHair2, Before("bedroom/vanity", 0.95), 600, BrushHair)
        {
            Shot = right,
            IsScripted = true,
            Holds = EnemyHoldingItems.HairBrush,
        },
        new(PlaceCakePanAndStirr, Before("kitchen/stove"), 600, Does.Cooking)
        {
            Shot = right,
            IsScripted = true,
            Holds = EnemyHoldingItems.Spoon,
        },
        new(OpenShower1, Before("bathroom/shower", 1.1), 20, OpenShower)
        {
            IsScripted = true,
            Shot = (60, 1.75f, 2.2f),
            Says = "vorla_hum_3",
        },
        new(OpenShower2, Before("bathroom/bathtub", 0.8), 600, TakeBath)
        {
            IsScripted = true,
            Shot = (20, 1.5f, 1.2f),
            Scene = Bath,
            Says = "vorla_hum_3",
        },
        new(RelaxingOnPoolChair2, On(18, Ground, -5.5f, 0), 600, SitAndRelaxInSauna) { IsScripted = true, Shot = (150, 1.3f, 1.7f) },
        new(RelaxingOnPoolChair3, On(7, Ground, 1.5f, 180), 600, RelaxOnPoolChair) { IsScripted = true, Shot = wide },
        new(JoggingOnTredMill1, Before("dressingroom/treadmill", 0), 600, JoggingLoop) { IsScripted = true, Shot = wide },
        new(SeeFireworks1, On(8, Ground, 5, 180), 600, SeeFireWorks) { IsScripted = true, Shot = wide },
        // -- chores that follow each other
        new(GrabNewsPaperFromGroundLevel, On(6, Ground, 30, 180), 4, GrabItemGroundSingleHand)
        {
            IsScripted = true,
            Then = PlaceNewsPaperOnTableLevel,
        },
        new(PlaceNewsPaperOnTableLevel, Before("dining/table", 1.1), 6, PlaceItemStandingSingleHand)
        {
            IsScripted = true,
            After = GrabNewsPaperFromGroundLevel,
            Holds = EnemyHoldingItems.newsPaper,
        },
        new(GrabBowlFromStoveTable, Before("kitchen/stove"), 4, GrabItemStandingBothHands)
        {
            Shot = right,
            IsScripted = true,
            Then = PlaceBowlOnKitchenLowerTable,
        },
        new(PlaceBowlOnKitchenLowerTable, Before("dining/table", 1.1), 6, PlaceItemStandingBothHands)
        {
            IsScripted = true,
            After = GrabBowlFromStoveTable,
            Holds = EnemyHoldingItems.bowlWithCereals,
        },
        new(OpenChest1AndFindItemsPart1, On(-7, Ground, 4, 270), 25, FindSomethingInChest)
        {
            IsScripted = true,
            Then = OpenChest1AndFindItemsPart2,
        },
        new(OpenChest1AndFindItemsPart2, On(-6.2f, Ground, 3.4f, 270), 120, FindSomethingInChest)
        {
            IsScripted = true,
            After = OpenChest1AndFindItemsPart1,
        },
        new(MakeMindForIceSki1, On(7, Ground, 0.2f, 180), 10, MakeMindForIceSki) { IsScripted = true, Then = MakeMindForIceSki2 },
        new(MakeMindForIceSki2, On(6, Ground, 0.2f, 180), 600, MakeMindForIceSki) { IsScripted = true, After = MakeMindForIceSki1 },
    ];

    /// <summary>
    /// She wears a bath cap, and foam up to her chin.
    /// Positions are relative to her place in front of the tub. There she faces the tub, so she lies in it from left to right.
    /// </summary>
    static Reel Bath()
    {
        (double Aside, double Up, double Size)[] heaps = [(0.22, 0.62, 1.15), (-0.1, 0.6, 1.2), (-0.42, 0.55, 1), (0.55, 0.55, 0.8)];
        // The heights above count from her place, but the group is hung 0.5 up, so 0.5 comes off
        // here. The first heap sits at 0.62 - 0.5 = 0.12 in the group, which is 0.62 above her
        // place again. Change this number together with the height in Hangs.
        var foam = Group("Foam", default, [.. heaps.Select(heap => Effect(Trace.Foam, (heap.Aside, heap.Up - 0.5, 0), heap.Size).Shown())]);
        foam.With(Effect(Trace.Bubbles, (0, 0.3, 0)).Shown());
        // Cap and bathing dress are on from the start; the foam is hung hidden at 0.5 and pops up
        // over half a second. It hangs 0.8 ahead of her, the same distance at which the
        // OpenShower2 row puts her before the tub, so a change in that row shifts the foam against
        // the tub.
        return Film(
            2,
            At(0, Wears(Trace.BathCap), Dress(People.Vorla.Bathing)),
            At(0.5, Hangs(foam.Hidden(), Actor, (0, 0.5, 0.8)), Pops(foam, seconds: 0.5))
        );
    }

    /// <summary>Builds the catalogue of her tasks, each at its place in the house. It isn't part of her, so it stays put.</summary>
    public static SceneObject Build()
    {
        var day = new SceneObject("Her day");
        var catalogue = day.Part("Catalogue");
        // The spread runs the Select at once and a single time, so the places exist before the
        // TaskManager is added. The lambda creates a place as well as returning its TaskMeta; as a
        // lazy query it would create them again on every pass.
        day.Add(
            new TaskManager
            {
                // Metres from the gate to the far end of the house, because at first she may choose any task, however far from him.
                maxDistanceFromPlayer = 45,
                allTasksMeta =
                [
                    .. chores.Select(chore =>
                    {
                        // The catalogue's place gets the position but no yaw. Which way she faces
                        // comes from the template of the same name.
                        var place = catalogue.Part(chore.Name.ToString(), chore.Place.At);
                        return place.Add<TaskMeta>(m =>
                        {
                            m.taskName = chore.Name;
                            m.previousTask = chore.After;
                            m.nextTask = chore.Then;
                            // The inner assignment sets the level-specific flag and the outer one
                            // stores its opposite. Yawn isn't scripted, so it gets false and then
                            // true; OpenShower1 gets true and then false. Template derives the
                            // Task's isIterative from the same flag, so the two stay in step.
                            m.isIterative = !(m.isLevelSpecificTask = chore.IsScripted);
                        });
                    }),
                ],
            }
        );
        return day;
    }

    /// <summary>
    /// Gives names such as "Tasks/OpenShower2", taken from the enum member, so renaming a member
    /// renames its template. Each function keeps its row and calls Template when it is invoked.
    /// Until then no clip or film is looked up, and every call builds a new object.
    /// </summary>
    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Templates() =>
        chores.Select(chore => ("Tasks/" + chore.Name, new Func<object?>(() => Template(chore))));

    static SceneObject Template(Chore chore)
    {
        var place = new SceneObject(chore.Name.ToString())
        {
            Tag = Constant.TAG.WayPoint,
            Layer = Layers.IgnoresRays,
            LocalPosition = chore.Place.At,
            LocalRotation = Turn.Yaw(chore.Place.Yaw),
        };
        // A thin post on the spot: centred at 0.8 and 1.6 high, it reaches from the floor to 1.6.
        // As a trigger it doesn't block her way.
        place.Add(
            new BoxCollider
            {
                IsTrigger = true,
                Center = new(0, 0.8f, 0),
                Size = new(0.3f, 1.6f, 0.3f),
            }
        );
        place.Add<Task>(t =>
        {
            t.taskName = chore.Name;
            t.isIterative = !chore.IsScripted;
            t.timeForDoingTask = chore.Stays;
            t.animationOnStartNavigation = Walk;
            t.navAgentSpeedToStartNavigation = 1.3f;
            t.animationOnReachNavigationPoint = chore.Action;
            t.faceAnimationOnEndNavigation = chore.Face;
            t.shouldDetectOnStartNavigation = true;
            // On the way she can notice somebody whatever the task is, but not once she sleeps,
            // baths or reacts to the pin. SitAndSleepOnChair1 gives false, SitOnSofa1 true. The
            // test uses the action, not the name, so new rows with these actions are covered.
            t.shouldDetectOnReachNavigationPoint = chore.Action is not (SitAndSleep or TakeBath or SitOnPinReaction);

            // The angle swings the camera around her, and the position gives its height and its
            // distance along negative z. At a yaw of 0 it would be behind her; 200 is close to
            // 180, so it sees her from the front as she walks.
            t.navigationStartCameraAngle = new(8, 200, 0);
            t.navigationStartCameraPosition = new(0, 1.6f, -2.3f);
            // A row without its own Shot gets the angle (7, 205, 0) and the position (0, 1.55,
            // -2.1). Rows give the distance as a positive number, hence the minus sign.
            t.navigationEndCameraAngle = new(7, chore.Shot.Yaw, 0);
            t.navigationEndCameraPosition = new(0, chore.Shot.Height, -chore.Shot.Away);
            t.shouldSecondaryCamIntelligentOnReach = true;
            t.endDialogue = chore.Says == null ? null : Clip(chore.Says);
            t.waitToPlayEndDialogue = 1.2f;
            if (chore.Holds is { } held)
            {
                t.enemyObjectsToEnableOnNavEnd = [held];
                t.timeForEnableEnemyObjectsOnNavEnd = [0.4f];
                t.enemyObjectsToDisableOnNavEnd = [held];
                // The thing goes half a second before the stay ends: 40 seconds give 39.5. The
                // lower bound keeps this after the 0.4 at which it appears. A stay of 0.7 would
                // give 0.2, so 0.5 is used instead.
                t.timeForDisableEnemyObjectsOnNavEnd = [Math.Max(0.5f, chore.Stays - 0.5f)];
            }
            // Without a Scene the whole chain stops at the first ?. and the punchline is null, so
            // the next line has to test it again before it hangs the film under the place.
            t.punchline = chore.Scene?.Invoke().Build("Scene", handsBack: false);
            t.punchline?.Object.Under(place);
        });
        return place;
    }
}
