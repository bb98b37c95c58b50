/*
 * Lets random play loose on the cat's levels. Each name in Starts is turned back into a level
 * number by Begin, which loads it through Kitten with the later lessons still untaught. Plays then
 * picks keys and walking goals by chance, while Watches names the states that may last only so
 * long, such as a dog outside the house. State puts the same facts into one line of text.
 */
using Whiskrun;
using static Whiskrun.InCatGame;

namespace Tests;

/// <summary>The cat's levels, with all their lessons.</summary>
public sealed class CatMonkey : MonkeyMode
{
    public override string Name => "cat";
    /// <summary>
    /// The count is one more than totalLevels because level 0 is a start too: with 4 levels this
    /// gives cat-0 to cat-4.
    /// </summary>
    public override IEnumerable<string> Starts => Enumerable.Range(0, ConstantCat.totalLevels + 1).Select(level => $"cat-{level}");
    public override bool IsOn => SceneNames.GamePlayCat.IsActive() && LevelManager.Instance?.currentLevel != null;
    public override bool IsPlayed => Ui.IsPlayed && Input.IsCaptured;

    public override void Begin(string start) => Kitten.MovesIn(int.Parse(start["cat-".Length..]), isTaught: false);

    public override void Plays(Monkey monkey)
    {
        // With no lesson running it presses Q, F or Space; during a lesson, H, C, Q or F.
        if (monkey.Is(0.02))
            monkey.Presses(Teaching.Now == Lesson.None ? monkey.Of([Key.Q, Key.F, Key.Space]) : monkey.Of([Key.H, Key.C, Key.Q, Key.F]));
        // The second chance is drawn only if the first fails: 30% of goals are she or the dog, 0.7
        // × 0.2 = 14% places and balloons, and 56% things to pick up.
        monkey.Walks(
            Hub.player,
            () =>
                monkey.Is(0.3) ? [Hub.teacher, Hub.DogAI]
                : monkey.Is(0.2) ? World.FindAll<Component>().Where(c => c is TouchZone or HidingSpot or Balloon).Select(c => c.Object)
                : World.FindAll<PickableItem>().Select(item => item.Object)
        );
    }

    public override void Watches(Monkey monkey)
    {
        var isFree = Ui.IsPlayed && Teaching.Now == Lesson.None && !ThisLevel.allTasksCompleted;
        monkey.Lasts("the cat left the house", Hub.player.Active && !IsIndoors(Cat.Position), seconds: 2);
        monkey.Lasts("the dog left the house", Hub.DogAI.ActiveInScene && !IsIndoors(Dog.Position), seconds: 10);
        monkey.Lasts("she stands still", isFree && !monkey.HasMoved(Hub.teacher) && !Teacher.IsPranked, seconds: 40);
        monkey.Lasts("she does not calm down", isFree && Teacher.IsPranked, seconds: 120);
        monkey.Lasts(
            "the dog stands still",
            isFree && Hub.DogAI.ActiveInScene && !Dog.isPicked && !Dog.isStun && !monkey.HasMoved(Hub.DogAI),
            seconds: 60
        );
        monkey.Lasts("a film or the bat keeps the controls", Time.Scale > 0 && (Ui.IsFilming || Hub.isPlayerCaught), seconds: 30);
    }

    public static bool IsIndoors(Vector3 at) => Hub.environment.PlaceOf(at) != null;

    public override string State =>
        $"{ThisLevel.Name}, task {ThisLevel.taskNo}, lesson {Teaching.Now}: cat at {Cat.Position:0.0}, she at {Teacher.Position:0.0} in {Teacher.TeacherState}, dog at {Dog.Position:0.0}";
}
