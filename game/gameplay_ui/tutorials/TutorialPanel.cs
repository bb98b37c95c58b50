/// <summary>The game waits while it is read.</summary>
public class TutorialPanel : StopsTheClock;
