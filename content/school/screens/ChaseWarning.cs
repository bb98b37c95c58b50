using badStundent;

namespace Content.School;

/// <summary>Tells the player to run while she is after him, and to hold out while food is flying, and shows how long it will last.</summary>
sealed class ChaseWarning : Component
{
    [Required]
    public SceneObject Chase = null!,
        Fight = null!;

    [Required]
    public Image Breath = null!,
        FightLeft = null!;

    public static void Add(SceneObject hud)
    {
        var (chase, breath) = Sign("Run till she is out of breath!", Screens.HudStickers.Bun, "Her breath", Tone.Tomato);
        var (fight, left) = Sign("Hold out till the fight ends!", SchoolPictures.Laughing, "Fight left", Tone.Honey);
        hud.Add(
            new ChaseWarning
            {
                Chase = chase,
                Breath = breath,
                Fight = fight,
                FightLeft = left,
            }
        );

        (SceneObject, Image) Sign(string says, Picture picture, string bar, Tone tone)
        {
            // Ends before the widest button, which offers a power-up for an ad.
            var sign = hud.Strip("Run", -150, -440, 680, 130).Keeps(0, -1).With(new Pops()).Hidden();
            sign.Show("Sticker", picture, -255, 6, 130, 130);
            sign.Text(says, 36, 60, 24, 520, 56);
            return (sign, sign.Bar(bar, 60, -30, 460, 36, tone));
        }
    }

    protected override void OnFrame()
    {
        var she = InSchool.Teacher;
        Chase.Active = she.IsRunning && she.IsAfterHim;
        Breath.FillAmount = she.Breath;
        Fight.Active = InSchool.Hub.isFoodFight && !Chase.Active;
        FightLeft.FillAmount = InSchool.Hub.FightLeft;
    }
}
