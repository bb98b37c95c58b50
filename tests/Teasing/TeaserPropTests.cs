/*
 * Uses each prop on the teacher in her chair and checks her reaction, the stock, her health and
 * what remains on her or in the scene. Teases starts the mode, then a press chooses a prop, and
 * Hits or Flicks applies it where it needs aiming. The flag isItemApplying is set while she
 * reacts, so the tests wait for it to clear before they compare the end state. Amounts are read
 * from the saved list, which shows that a prop was really paid for.
 */
using static Tests.Pilot;

namespace Tests;

public class TeaserPropTests
{
    static TeaserAnimationEvents Her => World.Find<TeaserAnimationEvents>()!;

    /// <summary>
    /// Single throws if the name is missing or listed twice. The prefix global:: is needed because
    /// this method hides the class of the same name.
    /// </summary>
    internal static int Saved(string name) => global::Saved.TeaserProps.ReadList<ObjectInfo>().Single(prop => prop.Name == name).quantity;

    static int AllSaved => global::Saved.TeaserProps.ReadList<ObjectInfo>().Sum(prop => prop.quantity);

    /// <summary>
    /// The last number is how many pieces a throw costs: chalk and paper planes are free, the
    /// others cost one.
    /// </summary>
    [Theory, Film("teaser-{0}-{1}")]
    [InlineData("Chalk", "Face", "ChalkOnFace", 0)]
    [InlineData("Chalk", "Body", "ChalkOnBody", 0)]
    [InlineData("Plane", "Face", "PaperOnFace", 0)]
    [InlineData("Plane", "Body", "PaperOnBody", 0)]
    [InlineData("Egg", "Face", "EggOnFace", 1)]
    [InlineData("Egg", "Body", "EggOnBody", 1)]
    [InlineData("Cake", "Face", "CakeOnFace", 1)]
    [InlineData("Cake", "Body", "CakeOnBody", 1)]
    [InlineData("Sling", "Face", "SlingShotReactionOnFace", 1)]
    [InlineData("Sling", "Body", "SlingShotReactionOnBody", 1)]
    public void A_thrown_prop_hits_once_however_wildly_he_clicks(string prop, string zone, string reaction, int pieces)
    {
        var pilot = Teases();
        var before = AllSaved;
        pilot.Presses(prop).Waits(0.4f).BeginsFilm().Hits(zone).Shows().WaitsUntil(() => Reaction == reaction, within: 1);
        // A second click and another prop's key follow while she is still reacting. If either
        // counted, the stock, her health or the empty hand would come out differently below.
        pilot.Watches(0.1f, frames: 1).Hits(zone);
        Hand.Press(Key.D5);
        pilot.WatchesUntil(() => !TeaserModeUIController.isItemApplying, frames: 8, butLast: 0.1f).Waits(0.8f);
        Assert.Equal((before - pieces, 40, false), (AllSaved, TeaserModeHealth.health, Teaser.IsAnyObjectEnabled));
    }

    [Theory, Film("teaser-{0}")]
    [InlineData("Burger", "BurgerBomb", "BombReaction")]
    [InlineData("Shock", "ElectricShock", "DefibrillatorReaction")]
    [InlineData("Roaches", "Cockroaches", "CockroachReaction")]
    [InlineData("Ice", "IceBucket", "IceBucketReaction")]
    [InlineData("Rats", "Rat", "RatReaction")]
    [InlineData("Paint", "FacePaint", "FacePaintReaction")]
    [InlineData("Present", "GiftBoxWithPunch", "GiftBoxRection")]
    [InlineData("Bees", "HoneyBeeHive", "HoneyBeeReaction")]
    public void A_placed_prop_is_spent_at_once_and_leaves_nothing_lying_about(string prop, string name, string reaction)
    {
        var pilot = Teases();
        // The objects at the top of the scene are counted before the prop appears, so anything it
        // leaves behind shows up at the end.
        var roots = World.Roots.Count;
        var seen = new HashSet<string>();
        // Her reaction is over by the time of the check, so each state is collected as it passes.
        pilot.AfterStep = () => seen.Add(Reaction);
        pilot.Presses(prop).BeginsFilm();
        // The piece is gone from the saved list right after the press, before her reaction has
        // played out.
        Assert.Equal(0, Saved(name));
        pilot.WatchesUntil(() => !TeaserModeUIController.isItemApplying, lastSeconds: 15, frames: 12, butLast: 0.4f);
        pilot.Waits(0.2f);
        Assert.Contains(reaction, seen);
        Assert.StartsWith("Rest", Reaction);
        Assert.Equal(roots, World.Roots.Count);
    }

    /// <summary>
    /// The seed decides which dance she does. For the second the camera goes back from -1.62 to
    /// -3.02, and it must return afterwards, as must the music, which is silent during the dance.
    /// </summary>
    [Theory, Film("teaser-{1}")]
    [InlineData(1, "Dance1", -1.62f)]
    [InlineData(2, "Dance2", -3.02f)]
    public void The_camera_steps_back_for_the_wilder_dance_and_the_music_returns(int seed, string dance, float cameraAt)
    {
        var pilot = Teases(seed: seed).Presses("Dance").BeginsFilm().Watches(9.6f, frames: 7).Watches(1.8f, frames: 4);
        Assert.Equal((dance, cameraAt, 0f), (Reaction, MathF.Round(Camera.Main!.Object.LocalPosition.Z, 2), Music.Volume));
        pilot.WaitsForHer().Waits(0.6f);
        Assert.Equal((-1.62f, 1f), (MathF.Round(Camera.Main.Object.LocalPosition.Z, 2), Music.Volume));
    }

    [Fact, Film("teaser-Spin")]
    public void A_flick_spins_her_dizzy_and_only_the_first_chair_says_how()
    {
        var pilot = Teases();
        // The test spins her twice, so it needs two chairs.
        TeaserInventoryManager.itemQuantities[12] = 2;
        pilot.Presses("Spin").BeginsFilm().Watches(1.3f, frames: 2).Sees("Pull quickly").Waits(0.5f).Shows();
        var armrest = Her.Get<CharacterIK>()!.Hand_Target_R!;
        var hand = Her.Object.Child("RightHand")!;
        Assert.InRange(Vector3.Distance(hand.Position, armrest.Position), 0, 0.02f);
        // A rotation and its negative are the same turn, so only the size of the dot product
        // counts; 1 means that the hand lies exactly as the armrest does.
        Assert.InRange(MathF.Abs(Quaternion.Dot(hand.Rotation, armrest.Rotation)), 0.999f, 1.001f);
        pilot.Flicks(-1, 60);
        Assert.Equal("RotateRight", Reaction);
        pilot.WatchesUntil(() => Reaction == "Dizzy", within: 2, frames: 3).Watches(4.6f, frames: 7);
        pilot.EndsFilm().WaitsUntil(() => !TeaserModeUIController.isItemApplying);
        Assert.Equal((1, false, false), (Her.teacherAnimator.Speed, Her.chair.Active, Her.chairForRotation.Active));

        pilot.Presses("Spin");
        // This time nobody flicks. After 12.7 seconds she is still in this reaction, and 1.6
        // seconds later she must be at rest again by herself.
        pilot.Waits(12.7f);
        Assert.Equal("RevolvingChairReaction", Reaction);
        Assert.DoesNotContain(pilot.Reads, text => text.StartsWith("Pull quickly"));
        pilot.Waits(1.6f);
        Assert.Equal((false, "Rest"), (TeaserModeUIController.isItemApplying, Reaction));
    }

    [Fact, Film("teaser-covered")]
    public void Egg_cake_berries_and_paint_stay_on_her_until_the_ice_water_comes()
    {
        var pilot = Teases().Presses("Paint").BeginsFilm().Waits(2.2f).Shows().WaitsForHer().Waits(1f);
        // Each throw leaves its own mark except the plane, which is thrown in between to show that
        // it adds none.
        foreach (var (prop, zone) in new[] { ("Egg", "Face"), ("Egg", "Body"), ("Sling", "Face"), ("Plane", "Body"), ("Cake", "Body") })
            pilot.Presses(prop).Hits(zone).Waits(1.2f).Shows().WaitsForHer().Waits(1f);
        Assert.Equal(("True 1 1 1 Face with clown", "RestBattered"), (Marks(), Reaction));
        pilot.Presses("Ice").Watches(5.5f, frames: 9).WaitsForHer().Waits(1f);
        Assert.Equal("False 0 0 0 Face", Marks());

        // Puts her marks into one text: egg on the face, eggs, cakes and berries by number, and
        // the name of the face material. "True 1 1 1 Face with clown" thus means one of each, and
        // paint.
        static string Marks() =>
            $"{Her.brokenEggOnFace.Active} {Her.eggsOnBody.Count(egg => egg.Active)} {Her.cakesOnBody.Count(cake => cake.Active)} "
            + $"{Her.berrysOnFace.SelectMany(spot => spot.Children).Count(berry => berry.Active)} {Her.face.Material!.Name}";
    }

    [Fact, Film("teaser-hat-after-shock")]
    public void No_hat_sits_in_burst_hair()
    {
        var pilot = Teases().Presses("Shock").Waits(3).Shows().WaitsForHer().Waits(1).BeginsFilm().Shows();
        Assert.True(Worn("Frizz"));
        // A cake in the face brings the winter hat, so the burst hair must be gone once the hat is
        // on.
        pilot.Presses("Cake").Hits("Face").WaitsUntil(() => Worn("WinterHat"), within: 8).Waits(0.6f).Shows();
        Assert.False(Worn("Frizz"));

        static bool Worn(string name) => Her.Object.Child(name)!.Active;
    }

    /// <summary>
    /// A prop aimed at a leg is not spent. Egg, cake and sling stay in his hand, while chalk and
    /// plane are put away.
    /// </summary>
    [Theory]
    [InlineData("Egg", true)]
    [InlineData("Cake", true)]
    [InlineData("Sling", true)]
    [InlineData("Chalk", false)]
    [InlineData("Plane", false)]
    public void A_prop_aimed_at_a_leg_costs_nothing_and_she_can_still_be_hit(string prop, bool staysChosen)
    {
        var pilot = Teases();
        var before = AllSaved;
        pilot.Presses(prop).Hits("LeftLeg").WaitsForHer();
        Assert.Equal((before, staysChosen), (AllSaved, Teaser.IsAnyObjectEnabled));
        // With a prop still chosen this throws it; with none it is a bare hit. Both reactions end
        // in the same word.
        pilot.Hits("Face").Waits(0.5f);
        Assert.EndsWith("OnFace", Reaction);
    }

    [Theory]
    [InlineData("Chalk", "Face", "Miaow")]
    [InlineData("Plane", "Body", "Cleared for landing")]
    [InlineData("Egg", "Face", "Breakfast is served")]
    public void What_she_makes_of_a_prank_is_seen_once_in_a_visit(string prop, string zone, string encore)
    {
        var pilot = Teases();
        var first = SecondsOf(() => pilot.Sees(encore, within: 4));
        pilot.Waits(1.5f);
        var second = SecondsOf(() => { });
        // The second time must be at least 1.2 seconds shorter and no longer than 2.5. If the
        // first took 3 seconds, the limit is 1.8; if it took 5, it is 2.5.
        Assert.InRange(second, 0.8f, MathF.Min(2.5f, first - 1.2f));
        Assert.DoesNotContain(pilot.Reads, text => text.StartsWith(encore));

        // The clock starts once the hit has been made and stops when she is ready for the next
        // one, so choosing the prop is not counted.
        float SecondsOf(Action meanwhile)
        {
            pilot.Presses(prop).Hits(zone);
            var from = Time.Now;
            meanwhile();
            pilot.WaitsForHer();
            return Time.Now - from;
        }
    }

    [Fact]
    public void He_can_throw_again_while_she_still_makes_something_of_the_last_prank()
    {
        var pilot = Teases().Presses("Chalk").Hits("Face").Sees("Miaow", within: 4);
        pilot.Presses(Key.D2).Waits(0.1f).Hits("Body").WaitsUntil(() => Reaction == "PaperOnBody", within: 1);
        pilot.Sees("Cleared for landing", within: 4).Hits("Face");
        // The plane was used up by the throw before, so the last click found his hand empty and
        // became a punch.
        Assert.Equal(("PunchOnFace", false), (Reaction, Teaser.IsAnyObjectEnabled));
        Assert.Equal(35, TeaserModeHealth.health);
    }

    [Fact]
    public void A_paper_ball_hits_her_without_a_word()
    {
        var pilot = Teases();
        var plane = Teaser.ObjectsToTease[1].Copy();
        // The sound is taken from the plane's own action, so this has to come before that action
        // is destroyed.
        var ball = new PaperBallAction { hitSource = plane.Get<AudioSource>()!, throwItemClip = plane.Get<PaperAction>()!.throwItemClip };
        plane.Get<PaperAction>()!.Destroy();
        // The changed copy takes the plane's place in the list, so the usual press on Plane brings
        // out the ball.
        Teaser.ObjectsToTease[1] = plane.Add(ball).Object;
        var said = World.Find<Speech>()!.Current;
        pilot.Presses("Plane").Hits("Body").WaitsUntil(() => Reaction == "PaperOnBody", within: 1);
        // The same speech as before the throw shows that she started no new line.
        Assert.Same(said, World.Find<Speech>()!.Current);
    }
}
