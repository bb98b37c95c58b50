/*
 * Crosses situations of the cat game with events that can break into them. The tables Situations
 * and Events hold lambdas: a situation builds a pilot from a seed, and an event then acts on such
 * a pilot. The helpers Caught, Offered and InTheAttic hand the pilot back, so that they can wrap a
 * situation in the table. State lives in the game's static objects, so the helpers that serve as
 * events check IsOn before they touch them.
 */
using Whiskrun;
using static Whiskrun.InCatGame;

namespace Tests;

/// <summary>The cat's house: films, boxes, things in its mouth, lessons, the wardrobe and the arcade machine, crossed with all that can come in between.</summary>
public sealed class CatCrossing : Crossing
{
    public override string Name => "cat";

    public override bool IsOn => SceneNames.GamePlayCat.IsActive() && Hub.isLevelCompleted == false;

    public override SceneObject? Body => Ui.IsPlayed && Hub.player.Active ? Hub.player : null;

    public override bool Uses(Pilot pilot)
    {
        // The pick-up below is judged by m_Pick, so the mouth has to be empty first, or the old
        // item would count as the new one.
        if (Picker.m_Pick)
            pilot.Hits(Key.Q).Waits(1);
        var item = World
            .FindAll<PickableItem>()
            .Find(item => item is { isAbility: false, isDog: false, IsShutAway: false } && item.CanPickUp());
        // Having nothing to pick up counts as success; only an item that is there and can't be
        // fetched gives false.
        return item == null || pilot.Gets(item.Object, () => Picker.m_Pick);
    }

    public override IReadOnlyList<Situation> Situations =>
        [
            new("The cat's first steps", seed => Kitten.Plays(0, isTaught: false, seed), 12),
            new("The cat's lesson in throwing at her", seed => Kitten.Plays(1, isTaught: false, seed)),
            new("The cat's lesson in scratching", seed => Kitten.Plays(2, isTaught: false, seed)),
            new("The cat carries a mug", seed => Kitten.Plays(1, seed: seed).Fetches(ItemsEnums.Mug)),
            new("She has been hit by the cat", seed => Kitten.Plays(1, seed: seed).Fetches(ItemsEnums.Mug), 20, pilot => pilot.PeltsHer()),
            new("She has been scratched", seed => Kitten.Plays(2, seed: seed), 20, pilot => pilot.Scratches(Hub.teacher)),
            new("The cat in its box", seed => Kitten.Plays(1, seed: seed).Fetches(ItemsEnums.Mug).Smashes().SlipsIntoABox(), 14),
            new("The cat is caught", seed => Caught(Kitten.Plays(1, seed: seed)), 6),
            new("The cat at the arcade machine", seed => Kitten.Plays(5, seed: seed).GoesToPlace("Play for free"), 1),
            new("The cat jumps into the arcade machine", seed => Kitten.Plays(5, seed: seed).UsesPlace("Play for free")),
            new("The cat's wardrobe", seed => Kitten.Plays(3, seed: seed).Presses("Costumes")),
            new("An offer to the cat", seed => Offered(Kitten.Plays(3, seed: seed, saved: () => ConstantCat.VGPTime = 1)), 2),
            new("Up in the attic", seed => InTheAttic(Kitten.Plays(3, seed: seed)), 4),
        ];

    protected override IReadOnlyList<Event> Events =>
        [
            new("the cat is caught", p => Caught(p)),
            new("china breaks", _ => BreaksChina()),
            new("the cat's level begins again", p => p.Hits(Key.Escape).Waits(0.7f).Hits(Key.R)),
            new("a hint for the cat", p => p.Hits(Key.H)),
            new("the wardrobe", p => p.Hits(Key.C)),
            new("a throw", p => p.Hits(Key.Q)),
            new("a scratch", p => p.Hits(Key.F)),
        ];

    public override void Learns(Pilot pilot)
    {
        if (!Ui.IsPlayed || Time.Scale == 0)
            return;
        // Teaching.Now is read afresh in each of these checks, because the action before may have
        // finished its lesson. If the walk ends and Look comes next, the same call goes on to pick
        // something up.
        if (Teaching.Now is Lesson.Walk or Lesson.WalkToHer)
            pilot.Holds(Key.W, 2);
        if (Teaching.Now is Lesson.Look or Lesson.Pick or Lesson.PickForHer)
            pilot.AimsAt(() => Kitten.Nearest(ItemsEnums.Tutorial, ItemsEnums.Mug).Position).Waits(0.3f).Hits(Key.E).Waits(0.3f);
        if (Teaching.Now == Lesson.LookUp)
            pilot.AimsAt(() => Teacher.chest.Position).Waits(0.3f);
        if (Teaching.Now is Lesson.Throw or Lesson.ThrowAtHer)
            pilot.Hits(Key.Q).Waits(0.5f);
        if (Teaching.Now == Lesson.FreeCostume)
            pilot.Hits(Key.C).Waits(0.7f);
        if (Teaching.Now == Lesson.Scratch)
            pilot.Hits(Key.F).Waits(0.7f);
    }

    void BreaksChina()
    {
        if (IsOn)
            Teacher.HearsCrash();
    }

    /// She catches the cat if she could do so now.
    Pilot Caught(Pilot pilot)
    {
        if (IsOn && Ui.IsPlayed && Hub.player.Active && Hub.teacher.Active && Teaching.IsFree && !Teacher.IsStriking)
        {
            // She is put 0.7 in front of the cat, at the nearest walkable place within 1. If there
            // is none, she stays where she is, and the catch still follows.
            Teacher.NavAgent.Warp(Navigation.Nearest(Cat.Position + Cat.Object.Forward * 0.7f, 1) ?? Teacher.Position);
            Teacher.fieldOfView.PlayerCaughtScenerio();
        }
        return pilot;
    }

    static Pilot Offered(Pilot pilot) => pilot.WaitsUntil(() => Ui.offers.vgpPanelEnabled, 30);

    static Pilot InTheAttic(Pilot pilot)
    {
        // The second task, number 1, has to be current before Begin is called, since Begin acts on
        // the current task.
        ThisLevel.taskNo = 1;
        ThisLevel.Current!.Begin();
        Cat.Position = new(7.9f, 3.22f, 21.5f);
        return pilot.UsesPlace(AtticDoorOpener.PullDown).Waits(2.5f).UsesPlace("Climb up");
    }
}
