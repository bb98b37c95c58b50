using static badStundent.InSchool;

namespace badStundent;

/// <summary>The mini game's tray, and the meter of the teacher's temper. Hits fill the meter until she bursts,
/// and in the boss fight they empty it again.</summary>
public class TemperMeter : Component
{
    public const float Full = 100;

    /// <summary>How many seconds the tray takes to slide in or out.</summary>
    public const float SlidesFor = 0.5f;

    public Rect? itemContainer;
    public Vector2 openAnchoredPos,
        closedAnchoredPos;
    public bool isOpen;
    public Image? pressureMeter;
    public Label? stateImage;
    public SceneObject? teacherStateBox;
    public string happySprite = "",
        mildSprite = "",
        angrySprite = "";

    /// <summary>The value that the meter is moving towards, so that hits in quick succession all count.</summary>
    public float _totalDamage;

    public void DamageAi(float damage)
    {
        MoveMeter(_totalDamage + damage, () => Hub.isBossModeStart |= _totalDamage == Full);
        TellMood();
    }

    /// <summary>Tells the player that she is getting angrier. She never admits that she is calming down.</summary>
    void TellMood()
    {
        var mood =
            _totalDamage > 70 ? angrySprite
            : _totalDamage > 40 ? mildSprite
            : happySprite;
        if (mood == stateImage!.Text || mood == happySprite || stateImage.Text == angrySprite)
            return;

        stateImage.Text = mood;
        Board.PlayUISound(Board.teacherStateChangefx);
        Tween.On(teacherStateBox!).Scale(new(1.2f), 0.25f, Ease.Linear).Scale(Vector3.One, 0.25f, Ease.Linear).Loops(times: 2);
    }

    public void DamageAIBossMode(float damage) =>
        MoveMeter(
            _totalDamage - damage,
            () =>
            {
                if (_totalDamage == 0)
                    Ui.miniGame.Win();
            }
        );

    public void ReduceDamage(float percentage)
    {
        Tween.Stop(pressureMeter!.Object);
        _totalDamage *= 1 - percentage / 100;
        pressureMeter.FillAmount = _totalDamage / Full;
        Ui.miniGame._teacherPanelActive = true;
    }

    void MoveMeter(float to, Action arrived)
    {
        _totalDamage = Math.Clamp(to, 0, Full);
        Tween.Stop(pressureMeter!.Object);
        Tween
            .On(pressureMeter.Object)
            .Value(pressureMeter.FillAmount, _totalDamage / Full, fill => pressureMeter.FillAmount = fill, 1)
            .AtEnd(arrived);
    }

    public void OpenContainer() => Slide(open: true);

    public void CloseContainer() => Slide(open: false);

    public void ToggleContainer() => Slide(!isOpen);

    void Slide(bool open)
    {
        isOpen = open;
        Vector2 from = itemContainer!.AnchoredPosition,
            to = open ? openAnchoredPos : closedAnchoredPos;
        Tween.Stop(itemContainer.Object);
        Tween
            .On(itemContainer.Object)
            .Value(0, 1, share => itemContainer.AnchoredPosition = Vector2.Lerp(to, from, MathF.Pow(1 - share, 3)), SlidesFor);
    }
}
