/// <summary>Turns the pictures of the story before the first level, one at each swipe or turn of the mouse wheel.</summary>
public class DragScrollRect : Component, IPointerTarget
{
    [Required]
    public Paging paing = null!;

    float startPoint;

    bool IPointerTarget.TakesDrag => true;

    void IPointerTarget.PointerDown() => startPoint = Input.Pointer.X;

    void IPointerTarget.DragEnded()
    {
        if (Input.Pointer.X > startPoint)
            Left();
        else if (Input.Pointer.X < startPoint)
            Right();
        else
            paing.SetRectPositionByPage();
    }

    bool IPointerTarget.Scrolled(float turns)
    {
        if (turns > 0)
            Left();
        else if (paing.CurrentPage < paing.Pages - 1)
            Right();
        return true;
    }

    public void Left() => paing.JumpToPreviousPage();

    public void Right() => paing.JumpToNextPage();
}
