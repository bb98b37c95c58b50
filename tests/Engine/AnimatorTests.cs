/*
 * Drives animators and a clip player through simulated time and compares the shown state, the
 * heard events and the angles of parts with what the written rules and clips promise. Placed
 * builds an actor from a rule text and the shared clips, with an Ears component that writes down
 * the events. A test then sets parameters, triggers or plays a state, lets time pass and reads the
 * result. The session begins before each test and ends after it.
 */
using static Tests.Rig;

namespace Tests;

/// An animator shows the right state for its parameters, and the events of its clips come exactly once and on time.
public class AnimatorTests : IDisposable
{
    public AnimatorTests() => Session.Begin([], []);

    public void Dispose() => Session.End();

    class Ears : Component
    {
        public readonly List<string> Heard = [];
        public Animator? Leaves;

        public void Step() => Heard.Add($"step {Time.Now:0.0}");

        public void Show(int what) => Heard.Add($"show {what}");

        /// <summary>
        /// Changes the state from inside an event, while the clip that sent it is still being
        /// played.
        /// </summary>
        public void Leave() => Leaves!.Play("Idle");
    }

    /// <summary>
    /// The number after "loop" is where a clip starts over. "intro" is 0.8 long and returns to 0.4,
    /// so its event at 0.5 comes again at 0.9 and 1.3, while the one at 0 comes once.
    /// </summary>
    static readonly Moves moves = new(
        "stand: arm .1 -.9 0\nup: from stand; arm .1 .9 0; mouth .5",
        """
        idle: loop | 0 stand | 1 stand
        walk: loop | 0 stand | .2 @Step | .4 up | .6 @Step | .8 stand
        once: 0 stand | 0 @Show 1 | .3 up | .5 @Show 2
        intro: loop .4 | 0 @Show 1 | .4 stand | .5 @Show 2 | .8 stand
        leaves: 0 stand | .1 @Leave | .1 @Show 9 | 1 stand
        """
    );

    static (Animator, Ears) Placed(string rules)
    {
        var person = new SceneObject("person");
        var ears = person.Add<Ears>();
        var animator = person.Add(new Animator { Rules = AnimatorRules.Read("person", rules, moves.Clip) });
        ears.Leaves = animator;
        World.Place(person);
        return (animator, ears);
    }

    /// <summary>
    /// Within a layer the order of the lines decides, since the first that fits wins. Speed 1 fits
    /// both Run and Walk, so Run has to stand above Walk, and Idle without a condition comes last.
    /// </summary>
    const string Person = """
        whole State FaceState
        number Speed
        switch Ducked
        trigger Hit Fall
        layer Body
        on:Hit Ouch = once
        on:Fall Fallen = once
        State=3 Dance = idle
        State=7 Trapped = idle | .2 @Show 7 | 1.4 @Show 8
        Ducked=1 Duck = idle
        Speed>.5 Run = walk, 2
        Speed>0 Walk = walk
        Idle = idle
        layer Face face 0
        FaceState=1 Angry = up
        Calm =
        """;

    [Theory]
    [InlineData("", "Idle")]
    [InlineData("Speed .3", "Walk")]
    [InlineData("Speed 1", "Run")]
    [InlineData("Speed 1, Ducked 1", "Duck")]
    [InlineData("Ducked 0.5", "Duck")]
    [InlineData("State 3.9", "Dance")]
    [InlineData("State 99", "Idle")]
    [InlineData("State 3, Hit 1", "Ouch")]
    [InlineData("Fall 1, Hit 1", "Ouch")]
    [InlineData("Jump 1", "Idle")]
    public void The_first_state_that_fits_is_shown(string set, string state)
    {
        var (animator, _) = Placed(Person);
        // The rows also cover odd values: a whole number drops its fraction (3.9 counts as 3), a
        // switch is on at 0.5, and an unknown name such as Jump changes nothing. With Fall and Hit
        // both set, Hit wins by standing higher, not by being set later.
        foreach (var each in set.Split(", ", StringSplitOptions.RemoveEmptyEntries))
            animator.Set(each.Split(' ')[0], float.Parse(each.Split(' ')[1], System.Globalization.CultureInfo.InvariantCulture));
        Pass(0.1f);
        Assert.Equal(state, animator.State());
    }

    [Fact]
    public void A_trigger_plays_to_its_end_then_the_numbers_decide_again()
    {
        var (animator, ears) = Placed(Person);
        Pass(0.1f);
        animator.Trigger("Hit");
        Pass(0.1f);
        animator.Set("State", 3);
        Pass(0.3f);
        // Ouch begins at about 0.1 and lasts 0.5 seconds. At 0.5 it still holds although State has
        // been 3 since 0.2; at 0.7 it is over and Dance shows.
        Assert.Equal("Ouch", animator.State());
        Pass(0.2f);
        Assert.Equal("Dance", animator.State());
        Assert.Equal(["show 1", "show 2"], ears.Heard);
    }

    [Theory]
    [InlineData("walk", 1, 2.05f, "step 0.2, step 0.6, step 1.0, step 1.4, step 1.8")]
    [InlineData("walk", 2, 1.05f, "step 0.1, step 0.3, step 0.5, step 0.7, step 0.9")]
    [InlineData("walk", 60, 0.0667f, "step 0.0, step 0.0, step 0.0, step 0.0, step 0.0, step 0.1, step 0.1, step 0.1, step 0.1, step 0.1")]
    [InlineData("walk", 0, 2, "")]
    [InlineData("once", 1, 2, "show 1, show 2")]
    [InlineData("intro", 1, 1.3f, "show 1, show 2, show 2, show 2")]
    [InlineData("leaves", 1, 1, "")]
    public void Events_come_once_each_and_on_time(string clip, float speed, float seconds, string heard)
    {
        // Idle fits without a condition and stands first, so Task is shown only because Play asks
        // for it. At speed 60, 0.0667 seconds cover 4 seconds of the 0.8 second walk, five rounds
        // with two steps each. In "leaves" the change to Idle also silences the event at the same
        // moment.
        var (animator, ears) = Placed($"Idle =\nTask = {clip}");
        animator.Speed = speed;
        animator.Play("Task");
        Pass(seconds);
        Assert.Equal(heard, string.Join(", ", ears.Heard));
    }

    [Fact]
    public void A_state_with_a_borrowed_movement_still_has_its_own_events()
    {
        var (animator, ears) = Placed(Person);
        animator.Set("State", 7);
        Pass(3);
        // The idle clip loops after one second, yet the event at 1.4 is heard and the one at 0.2
        // comes once in three seconds. The state's own events count from its start, not from each
        // loop.
        Assert.Equal(["show 7", "show 8"], ears.Heard);
    }

    [Fact]
    public void Swapped_rules_take_over_parameters_and_a_hidden_actor_begins_again()
    {
        var (animator, ears) = Placed(Person);
        animator.Set("State", 3);
        Pass(1);
        // State is not set again: the 3 given under the old rules has to choose Party here.
        animator.Rules = AnimatorRules.Read("other", "whole State\nState=3 Party = once\nIdle = idle", moves.Clip);
        Pass(1);
        Assert.Equal("Party", animator.State());

        animator.Object.Active = false;
        animator.Object.Active = true;
        Pass(1);
        Assert.Equal(["show 1", "show 2", "show 1", "show 2"], ears.Heard);
    }

    [Fact]
    public void A_door_moves_its_parts_without_being_drawn()
    {
        var door = new SceneObject("door");
        new SceneObject("Leaf").SetParent(door);
        var player = door.Add(
            new ClipPlayer
            {
                Clips = [PartsClip.Read("open", "0 Leaf turn 0 0 0 | 1 Leaf turn 0 90 0 lin | 1 . at 0 0 2")],
                PlayOnStart = "open",
            }
        );
        World.Place(door);
        Pass(0.5f);
        player.Play("open");
        Pass(0.1f);
        // The turn is linear, so 54 degrees means 0.6 seconds. Playing the clip again at 0.5
        // therefore did not restart it, which would have given 9.
        Assert.Equal(54, door.Child(0).LocalAngles.Y, 0.5f);
        Pass(1);
        Assert.Equal(90, door.Child(0).LocalAngles.Y, 0.5f);
        Assert.False(player.IsPlaying);
    }
}
