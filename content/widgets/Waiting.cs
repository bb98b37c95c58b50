using Content.Pictures;
using Content.Scenes;

namespace Content.Widgets;

/// <summary>
/// What is seen while the next scene loads: the two children, one of whom is the player, tiptoe through the teacher's dark hall.
/// </summary>
static class Waiting
{
    /// <remarks>All of it also fits into the upright window that some modes use.</remarks>
    public static void Add(SceneObject screen)
    {
        Backdrop.Add(screen, isNight: true);
        screen.Show("She", Snapshots.Suspecting.Sticker(), -270, -70, 760, 760);
        Child(0, 130, 2.2f);
        Child(1, 370, 1.9f);
        screen.Heading("Shhh ...", 130, 170, 270, 700, 190, Tone.Plum).Object.Add(new Bobs { By = 6 });

        void Child(int character, float x, float steps) =>
            screen
                .Show("Child", Snapshots.Sneaking[character].Sticker(), x, -220, 430, 430)
                .Object.Add(new Bobs { By = 10, TimesASecond = steps });
    }
}
