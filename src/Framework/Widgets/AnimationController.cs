/*
 * Keeps the flag and the object's active state equal by passing each change through
 * SetAnimationState.
 */
namespace Vanta;

/// <summary>The base of indicators whose object is shown exactly while they animate.</summary>
public class AnimationController : Component
{
    public bool animateOnCreate;

    public bool isAnimating { get; private set; }

    public void SetAnimationState(bool animate)
    {
        isAnimating = animate;
        SceneObject.SetActive(animate);
    }

    public void StartAnimating() => SetAnimationState(true);

    public void StopAnimating() => SetAnimationState(false);

    protected virtual void CreatedAction() { }

    protected override void OnCreated()
    {
        SetAnimationState(animateOnCreate);
        // Runs after the initial state is set, so a subclass can still change it here.
        CreatedAction();
    }
}
