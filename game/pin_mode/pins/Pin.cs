/*
 * Opens on a tap unless it is frozen, and may then send the teacher after destinedObject. Tapping
 * leads to Open, while action is a separate entry that passes reactions on to the characters and
 * can redirect one of them. The delayed steps run by name through Later.
 */
namespace PullTheString;

/// <summary>A pin in the older puzzles. It can wait for another pin, freeze others, and send the teacher after a child.</summary>
public class Pin : MainPlatform
{
    public float reactionTime;

    Teacher Teacher => leveldata.teacherCharacter!.Get<Teacher>()!;

    public override void PointerClicked()
    {
        if (!isFreeze)
            Open();
        OnPinOpen();
        if (canFreezeOther)
            Later(nameof(freezeOther), 0.1f);
    }

    void Open()
    {
        // Here the teacher is let loose on the target she already has. The method returns before
        // isOpen is set, so pins that wait for this one stay shut.
        if (platformstate == state.playerCaught && canTeacherCaught)
        {
            Teacher.canCaught = true;
            PullOut();
            return;
        }
        if (!hasDependentPin || dependentPin!.isOpen)
        {
            PullOut();
            isOpen = true;
            SoundManager.instance?.PlaySound(SoundManager.SoundEfect.FOOTSTEP);
        }
        if (!isOpen || GameManager_Old.instance!.isPrankDone || destinedObject == null)
            return;
        // A child who is not on the ground gets one more second before the teacher is sent.
        if (destinedObject.isCharacterOnground)
            SendTeacher();
        else
            Later(nameof(SendTeacher), 1);
    }

    void SendTeacher() => Teacher.setTarget(destinedObject!.Object);

    public override void action()
    {
        Later(nameof(React), reactionTime);
        if (isOpen)
            OnPinOpen();
        if (!canSetTarget)
            return;
        var sent = ObjectToSetTarget!.Get<Character>()!;
        sent.destinationPoint = targetObj;
        // Decides whether the teacher runs or walks when she goes to catch.
        sent.canRunTowardsTarget = pinRun;
    }

    /// <summary>
    /// Passes entry i of dependentCharactersReact to character i, so the reactions need at least as
    /// many entries as there are characters.
    /// </summary>
    void React()
    {
        for (var i = 0; i < dependentCharacters.Length; i++)
            dependentCharacters[i].action(dependentCharactersReact[i]);
    }

    public void freezeOther()
    {
        foreach (var pin in freezePins)
            pin.Get<MainPlatform>()!.isFreeze = true;
    }
}
