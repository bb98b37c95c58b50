/// <summary>A quiz that asks its questions one by one, in a different order each time.</summary>
public class RandomQuestionController : Component
{
    public List<SceneObject> Questions = [];
    public SceneObject? EnableObjectOnQuestionsComplete;

    [Fresh]
    public List<int> RandomIndexes = [];
    public int IndexOfQuestion;

    /// <summary>
    /// Null once IndexOfQuestion has passed the end of the shuffled order, which is how the quiz
    /// knows that it is over. With the order 2, 0, 1, index 1 gives Questions[0] and index 3 gives
    /// null.
    /// </summary>
    SceneObject? Asked => IndexOfQuestion < RandomIndexes.Count ? Questions[RandomIndexes[IndexOfQuestion]] : null;

    protected override void OnStart()
    {
        EnableObjectOnQuestionsComplete.Switch(false);
        IndexOfQuestion = 0;
        RandomIndexes = [.. Enumerable.Range(0, Questions.Count)];
        Chance.Shuffle(RandomIndexes);
        Asked.Switch(true);
    }

    public void OnQuestionAnsweredCorrectly()
    {
        // This must come before the index moves on, because Asked looks the question up through
        // it.
        Asked.Switch(false);
        IndexOfQuestion++;
        if (Asked is { } next)
        {
            next.Active = true;
            return;
        }
        EnableObjectOnQuestionsComplete.Switch(true);
        Object.Active = false;
    }
}
