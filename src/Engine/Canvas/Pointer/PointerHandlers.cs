namespace Engine;

// Components implement these to hear of touches. An event goes to the touched object or to the nearest parent that implements it.

public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }
public interface IPointerExit { void OnPointerExit(PointerEvent e); }
public interface IPointerDown { void OnPointerDown(PointerEvent e); }
public interface IPointerUp { void OnPointerUp(PointerEvent e); }
public interface IPointerClick { void OnPointerClick(PointerEvent e); }

/// <summary>Called at the press, before it is clear whether a drag will follow.</summary>
public interface IInitialiseDrag { void OnInitialiseDrag(PointerEvent e); }
public interface IBeginDrag { void OnBeginDrag(PointerEvent e); }
public interface IDrag { void OnDrag(PointerEvent e); }
public interface IEndDrag { void OnEndDrag(PointerEvent e); }

/// <summary>Called when the wheel is turned over the object. Notches are positive when it turns away from the player.</summary>
public interface IWheel { void OnWheel(float notches); }

/// <summary>Called when something that was dragged is let go over the object.</summary>
public interface IDrop { void OnDrop(PointerEvent e); }

public interface ISelect { void OnSelect(); }
public interface IDeselect { void OnDeselect(); }
