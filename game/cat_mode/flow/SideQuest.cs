using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>Mischief with the dog that no level needs to be won.</summary>
public abstract class SideQuest
{
    public string sideQuestTaskDescription = "";
    public int done,
        needed = 1;

    /// <summary>Writes its line below the task.</summary>
    public abstract void Show();

    public void Count()
    {
        if (done == needed)
            return;
        if (++done == needed)
            Board.Play(Board.completeTask);
        Show();
    }
}

/// <summary>The dog is to be carried and thrown.</summary>
public class SideQuestDogPick : SideQuest
{
    public override void Show() => Ui.tasks.UpdateSideQuestTaskText(done, needed);
}

/// <summary>Things are to be thrown at the dog.</summary>
public class SideQuestDogAnnoy : SideQuest
{
    public override void Show() => Ui.tasks.UpdateSideQuestTaskText2(done, needed);
}
