/*
 * idle comes first and is thus the default, so it begins lying in wait.
 */
namespace Trovano;

public enum AlligatorState { idle, pursuit }
